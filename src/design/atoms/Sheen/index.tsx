import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SHEEN, SKELETON_LOADER_GRADIENT_DURATION, sheenBox } from './look';

/**
 * The light that passes over a skeleton. One element with a class: in the browser the libraries' gradient measures
 * itself and draws again, and their animation adds and removes a rule of the page's style sheet.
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
