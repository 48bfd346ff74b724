import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SHEEN, SKELETON_LOADER_GRADIENT_DURATION, sheenBox } from './look';

/**
 * The light that moves across a skeleton. In the browser, it is a single element with a CSS animation. The gradient library
 * would measure itself and render again, and the animation library would change the page's style sheet each time.
 */
export const Sheen = () => <View style={styles.sheen} />;

const styles = StyleSheet.create({
  sheen: {
    ...sheenBox,
    backgroundImage: `linear-gradient(to right, ${SHEEN.join(', ')})`,
    animationKeyframes: { from: { transform: 'translateX(-100%)' }, to: { transform: 'translateX(100%)' } },
    animationDuration: `${SKELETON_LOADER_GRADIENT_DURATION}ms`,
  } as ViewStyle,
});
