import { LinearGradient } from 'expo-linear-gradient';
import Animated, { css } from 'react-native-reanimated';
import { sharedStyles } from '../../sharedStyles';
import { SHEEN, SKELETON_LOADER_GRADIENT_DURATION, sheenBox } from './look';

// The light that moves across a skeleton. It uses a CSS animation, which stays smooth while the JavaScript thread loads a
// screen.
export const Sheen = () => (
  <Animated.View style={animated.sheen}>
    <LinearGradient colors={SHEEN} start={[0, 0]} end={[1, 0]} style={sharedStyles.flex1} />
  </Animated.View>
);

const animated = css.create({
  sheen: {
    ...sheenBox,
    animationName: {
      from: { transform: [{ translateX: -sheenBox.width }] },
      to: { transform: [{ translateX: sheenBox.width }] },
    },
    animationDuration: SKELETON_LOADER_GRADIENT_DURATION,
  },
});
