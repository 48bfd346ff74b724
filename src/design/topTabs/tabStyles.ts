import { StyleSheet } from 'react-native';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';

/** The look of a tab in all tab bars. */
export const tabStyles = StyleSheet.create({
  label: fonts.style.tds_ui_font_body_regular,
  focusedLabel: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red },
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 4,
    borderRadius: radius.tds_global_radius_2,
    backgroundColor: colors.tds_global_color_red,
  },
});
