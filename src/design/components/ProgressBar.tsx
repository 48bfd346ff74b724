/*
 * Draws a horizontal bar whose filled part is a share of its width, and reports the same value to
 * screen readers.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { toPercent } from './toPercent';

type Props = {
  /** From 0 to 100. */
  progress: number;
  color?: string;
  unfilledColor?: string;
  width?: DimensionValue;
  height?: number;
  borderRadius?: number;
};

export function ProgressBar({ progress, color, unfilledColor, width = '100%', height, borderRadius }: Props) {
  const filled = toPercent(progress);

  // With `filled` at 33.4, screen readers get 33 while the fill is 33.4% wide.
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
      style={[styles.track, { width, height, borderRadius, backgroundColor: unfilledColor }]}
    >
      <View style={[styles.fill, { width: `${filled}%`, backgroundColor: color }]} />
    </View>
  );
}

/**
 * The fill is absolutely positioned, so it adds nothing to the track's height.
 */
const styles = StyleSheet.create({
  track: { maxWidth: '100%', overflow: 'hidden' },
  fill: { position: 'absolute', left: 0, height: '100%' },
});
