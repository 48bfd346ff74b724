import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import {
  CommonSkeletonPlaceholder,
  type SkeletonLayoutItem,
} from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

const SKELETON: SkeletonLayoutItem[] = [
  {
    key: 'bank',
    flexDirection: 'row',
    gap: spaces.tds_global_space_8,
    children: [
      { key: 'logo', width: 24, height: 24 },
      { key: 'name', width: '80%', height: 24 },
    ],
  },
  { key: 'plans', height: 24 },
];

type BoxProps = { containerStyle?: StyleProp<ViewStyle> };

export function InstallmentOption({
  title,
  description,
  containerStyle,
}: BoxProps & { title: string; description: string }) {
  return (
    <View style={[styles.box, containerStyle]}>
      <Text style={[fonts.style.tds_ui_font_medium_bold, styles.text]}>{title}</Text>
      <Text style={[fonts.style.tds_ui_font_medium_regular, styles.text]}>{description}</Text>
    </View>
  );
}

export const InstallmentOptionSkeletonLoader = ({ containerStyle }: BoxProps) => (
  <CommonSkeletonPlaceholder layout={SKELETON} containerStyle={[styles.box, containerStyle]} />
);

const styles = StyleSheet.create({
  box: {
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_8,
  },
  text: { lineHeight: 22, color: colors.tds_global_color_black },
});
