import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { GradientBorderProps } from './types';

// The browser has no masked view: the whole box less its inside leaves the ring.
const RING = {
  borderColor: 'transparent',
  backgroundOrigin: 'border-box',
  mask: 'linear-gradient(#000 0 0) padding-box exclude, linear-gradient(#000 0 0)',
  pointerEvents: 'none',
} as const;

export function GradientBorder({ gradientProps, ...border }: GradientBorderProps) {
  return <LinearGradient {...gradientProps} style={[StyleSheet.absoluteFill, border, RING]} />;
}
