import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pressTarget } from '../accessibility';
import { colors, type GradientStops } from '../tokens/colors';
import { ButtonSize } from '../tokens/sizes';

type Props = PropsWithChildren<{
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityId?: string;
  gradientColors?: GradientStops;
  gradientLocations?: readonly [number, number, ...number[]];
}>;

const GREY: GradientStops = [colors.tds_global_color_grey_3, colors.tds_global_color_grey_15];

export function GradientButton({
  onPress,
  containerStyle,
  style,
  accessibilityId,
  gradientColors = GREY,
  gradientLocations = [0.4, 1],
  children,
}: Props) {
  return (
    <Pressable
      role="button"
      {...pressTarget(accessibilityId)}
      onPress={onPress}
      style={({ pressed }) => [containerStyle, pressed && styles.pressed]}
    >
      <LinearGradient colors={gradientColors} locations={gradientLocations} style={[styles.box, style]}>
        {children}
      </LinearGradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: ButtonSize.Medium,
    height: ButtonSize.Medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.8 },
});
