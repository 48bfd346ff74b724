import { useEffect } from 'react';
import { cancelAnimation, Easing, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/** A value that runs from 0 to 1 for as long as the component lives: evenly round and round, or to and fro. */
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
