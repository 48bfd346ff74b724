import { StyleSheet } from 'react-native';
import Animated, {
  type DerivedValue,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

type Props = { animation: DerivedValue<number>; color?: string; index?: number };

/** One of three dots. Each dot grows to double height during its own third of `animation`. */
export function AnimatedDot({ animation, color = colors.tds_global_color_white, index = 0 }: Props) {
  const stretch = useAnimatedStyle(() => ({
    transform: [
      { scaleY: interpolate(animation.get(), [index / 3, (index + 1) / 3], [1, 2], Extrapolation.CLAMP) },
    ],
  }));
  return <Animated.View style={[styles.dot, { backgroundColor: color }, stretch]} />;
}

const styles = StyleSheet.create({ dot: { width: 5, height: 5, borderRadius: radius.tds_global_radius_10 } });
