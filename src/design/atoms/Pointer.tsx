import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../tokens/colors';

type Props = { width: number; height: number; color: string; down?: boolean; style?: StyleProp<ViewStyle> };

/** The triangle of a speech bubble. `style` sets its position. */
export function Pointer({ width, height, color, down, style }: Props) {
  const sides = { borderLeftWidth: width / 2, borderRightWidth: width / 2 };
  const base = down
    ? { borderTopWidth: height, borderTopColor: color }
    : { borderBottomWidth: height, borderBottomColor: color };
  return <View style={[styles.triangle, sides, base, style]} />;
}

const styles = StyleSheet.create({
  triangle: { position: 'absolute', borderColor: colors.tds_global_opacity_0 },
});
