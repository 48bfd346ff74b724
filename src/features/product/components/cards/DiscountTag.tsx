import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { optionalAccessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

type Props = { text: string; style?: StyleProp<TextStyle>; accessibilityId?: string };

/** The discount next to the price on a narrow card, such as "-10%". */
export const DiscountTag = ({ text, style, accessibilityId }: Props) => (
  <Text {...optionalAccessibility(accessibilityId)} style={[styles.tag, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  tag: {
    ...fonts.style.tds_ui_font_caption_bold,
    lineHeight: 14,
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: spaces.tds_global_space_2,
    borderRadius: radius.tds_global_radius_3,
    color: colors.tds_global_color_white,
    backgroundColor: colors.tds_global_color_red,
  },
});
