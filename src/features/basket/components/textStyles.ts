/*
 * Defines the basket's shared text styles, meant to be combined in style arrays. In such an array
 * the later style wins, so put the font first and the modifier after it: `[texts.medium,
 * texts.grey]` is grey, the reverse order black.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';

/**
 * Spread after the font, so it replaces any colour that the font token may bring along.
 */
const black = { color: colors.tds_global_color_black };

/** The text styles of the basket. The styles from `title` to `note` are complete fonts. The others change single properties. */
export const texts = StyleSheet.create({
  title: fonts.style.tds_ui_font_heading_h3_semi,
  body: fonts.style.tds_ui_font_body_regular,
  bodySemi: fonts.style.tds_ui_font_body_semi,
  medium: { ...fonts.style.tds_ui_font_medium_regular, ...black },
  mediumSemi: { ...fonts.style.tds_ui_font_medium_semi, ...black },
  small: fonts.style.tds_ui_font_footnote_regular,
  smallSemi: fonts.style.tds_ui_font_footnote_semi,
  note: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },

  bold: { fontFamily: fonts.family.notoSans.bold },
  red: { color: colors.tds_global_color_red_90 },
  green: { color: colors.tds_global_color_green_40 },
  grey: { color: colors.tds_global_color_grey_50 },
  struck: { color: colors.tds_global_color_grey_40, textDecorationLine: 'line-through' },
  centred: { textAlign: 'center' },
  shrinking: { flexShrink: 1 },
});
