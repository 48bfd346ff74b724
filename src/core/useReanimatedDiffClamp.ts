import { clamp, type DerivedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

/** Moves by each change of `value` but stays within the bounds: a bar that hides and shows with the scrolling. */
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
