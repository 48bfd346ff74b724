import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SHEEN, SKELETON_LOADER_GRADIENT_DURATION, sheenBox } from './look';

/**
 * The light that moves across a skeleton. In the browser, it is a single element with a CSS animation, because the gradient and
 * animation libraries are slower.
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
