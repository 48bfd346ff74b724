/*
 * Draws a ring that keeps turning, driven by a shared value, so the rotation needs no React render
 * for each frame.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useEndlessSweep } from '../hooks/useEndlessSweep';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';

const TURN_MS = 1000;

/** A loading spinner. Its props are style properties: `<SpinnigCircle width={40} height={40} borderWidth={5} />`. */
export function SpinnigCircle(style: ViewStyle) {
  const turn = useEndlessSweep(TURN_MS);
  // A `turn` of 0.25 gives 90deg.
  const rotation = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] }));
  // `rotation` comes last, so a `transform` among the props has no effect.
  return <Animated.View role="progressbar" style={[styles.ring, style, rotation]} />;
}

/**
 * The left side has its own colour; on an evenly coloured ring the turning would not show.
 */
const styles = StyleSheet.create({
  ring: {
    width: spaces.tds_global_space_22,
    height: spaces.tds_global_space_22,
    borderRadius: radius.tds_global_radius_22,
    borderWidth: 2,
    borderColor: colors.tds_global_color_red_80,
    borderLeftColor: colors.tds_global_color_red,
  },
});
