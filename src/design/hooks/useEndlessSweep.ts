import { useEffect } from 'react';
import { cancelAnimation, Easing, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/**
 * Returns a value that runs from 0 to 1 again and again while the component is mounted. With `reverse`, it runs back to 0
 * instead of jumping there.
 */
export function useEndlessSweep(duration: number, { reverse = false } = {}) {
  const sweep = useSharedValue(0);

  useEffect(() => {
    const easing = reverse ? Easing.inOut(Easing.quad) : Easing.linear;
    sweep.set(withRepeat(withTiming(1, { duration, easing }), -1, reverse));
    return () => {
      cancelAnimation(sweep);
      sweep.set(0);
    };
  }, [duration, reverse, sweep]);

  return sweep;
}
