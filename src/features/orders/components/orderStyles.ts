import { StyleSheet } from 'react-native';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';

/** The common styles of the order components. */
export const orderStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  spread: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.tds_global_space_8,
  },
  shrinks: { flexShrink: 1 },
  title: { ...fonts.style.tds_ui_font_body_semi, marginBottom: spaces.tds_global_space_4 },
  body: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_black },
  bodySemi: { ...fonts.style.tds_ui_font_medium_semi, color: colors.tds_global_color_black },
  note: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  red: { color: colors.tds_global_color_red },
  centred: { textAlign: 'center' },
});
