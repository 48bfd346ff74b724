import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { GradientBorderProps } from './types';

export function GradientBorder({ gradientProps, ...border }: GradientBorderProps) {
  return (
    <MaskedView
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
      maskElement={<View style={[StyleSheet.absoluteFill, border]} />}
    >
      <LinearGradient {...gradientProps} style={StyleSheet.absoluteFill} />
    </MaskedView>
  );
}
