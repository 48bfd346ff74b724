import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressableCustom, type PressableCustomProps } from '../components/PressableCustom';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

type Props = Omit<PressableCustomProps, 'style'> & { containerStyle?: StyleProp<ViewStyle> };

export function PressableCard({ containerStyle, ...pressable }: Props) {
  return <PressableCustom {...pressable} style={[styles.card, containerStyle]} />;
}

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_8,
  },
});
