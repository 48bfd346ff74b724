import type { LinearGradientProps } from 'expo-linear-gradient';
import type { ViewStyle } from 'react-native';

export type BorderWidths = Pick<
  ViewStyle,
  'borderWidth' | `border${'Top' | 'Right' | 'Bottom' | 'Left'}Width`
>;
export type BorderRadii = Pick<
  ViewStyle,
  'borderRadius' | `border${'Top' | 'Bottom'}${'Left' | 'Right'}Radius`
>;

export type GradientBorderProps = BorderWidths & BorderRadii & { gradientProps: LinearGradientProps };
