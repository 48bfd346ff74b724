import { clamp, type DerivedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

/**
 * Returns a value that changes by the same amount as `value`, but stays between `minVal` and `maxVal`. Use it for a bar that
 * hides when the customer scrolls down, and appears again when the customer scrolls up.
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
