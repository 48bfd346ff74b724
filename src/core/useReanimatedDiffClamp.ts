import { clamp, type DerivedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

/**
 * Changes by the same amount as `value`, but stays between `minVal` and `maxVal`. Use it for a bar that scrolling down hides
 * and scrolling up shows.
 */
export function useReanimatedDiffClamp(
  value: DerivedValue<number>,
  minVal: number,
  maxVal: number,
): DerivedValue<number> {
  const lastValue = useSharedValue(0);
  const result = useSharedValue(0);

  useAnimatedReaction(
    () => value.get(),
    (current) => {
      result.set(clamp(result.get() + current - lastValue.get(), minVal, maxVal));
      lastValue.set(current);
    },
  );

  return result;
}
