import { StyleSheet } from 'react-native';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

const title = { marginTop: spaces.tds_global_space_24 };
const text = { ...fonts.style.tds_ui_font_body_regular, marginTop: spaces.tds_global_space_8 };

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white, outlineStyle: 'solid', outlineWidth: 0 },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spaces.tds_global_space_24,
  },
  plainTitle: { ...fonts.style.tds_ui_font_heading_h3_semi, ...title },
  errorTitle: { ...fonts.style.tds_ui_font_heading_h2_semi, ...title },
  boldTitle: { ...fonts.style.tds_ui_font_heading_h2_bold, ...title },
  plainText: text,
  errorText: { ...text, color: colors.tds_global_color_grey_50 },
  button: { marginTop: spaces.tds_global_space_32, minWidth: spaces.tds_global_space_200 },
  rounded: { borderRadius: radius.tds_global_radius_100 },
  bottomButton: { margin: spaces.tds_global_space_16 },
});
