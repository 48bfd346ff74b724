import type { ImageSourcePropType } from 'react-native';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

type Props = { isSelected: boolean; label: string; onPress: () => void; image: ImageSourcePropType };

export function LanguageOption({ isSelected, label, onPress, image }: Props) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selectedRow]}
    >
      <View style={[styles.radio, isSelected && styles.selectedRadio]} />
      <Image source={image} style={styles.flag} />
      <Text style={fonts.style.tds_ui_font_body_regular}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    marginTop: spaces.tds_global_space_8,
    paddingLeft: spaces.tds_global_space_10,
    borderRadius: radius.tds_global_radius_8,
  },
  selectedRow: { backgroundColor: colors.tds_global_color_grey_10 },
  radio: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 2,
    borderColor: colors.tds_global_color_grey_20,
    backgroundColor: colors.tds_global_color_white,
  },
  // The thick border leaves a white dot of 4 pixels in the middle.
  selectedRadio: { borderWidth: 7, borderColor: colors.tds_global_color_red },
  flag: { width: 20, height: 20 },
});
