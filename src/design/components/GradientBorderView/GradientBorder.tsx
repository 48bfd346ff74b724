import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { GradientBorderProps } from './types';

// Browsers have no masked views. Here a CSS mask cuts out the inside of the box, so that only the border remains.
const RING = {
  borderColor: 'transparent',
  backgroundOrigin: 'border-box',
  mask: 'linear-gradient(#000 0 0) padding-box exclude, linear-gradient(#000 0 0)',
  pointerEvents: 'none',
} as const;

export function GradientBorder({ gradientProps, ...border }: GradientBorderProps) {
  return <LinearGradient {...gradientProps} style={[StyleSheet.absoluteFill, border, RING]} />;
}
