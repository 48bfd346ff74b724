import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { GradientBorderProps } from './types';

// Uses a CSS mask to cut out the inside of the box, so that only the border remains. Browsers have no masked views.
const RING = {
  borderColor: 'transparent',
  backgroundOrigin: 'border-box',
  mask: 'linear-gradient(#000 0 0) padding-box exclude, linear-gradient(#000 0 0)',
  pointerEvents: 'none',
} as const;

export function GradientBorder({ gradientProps, ...border }: GradientBorderProps) {
  return <LinearGradient {...gradientProps} style={[StyleSheet.absoluteFill, border, RING]} />;
}
