import type { ViewStyle } from 'react-native';

/** A phone draws only what is on its screen anyway. */
export const restingOutOfSight = (_height: number): ViewStyle => ({});
