import { StyleSheet } from 'react-native';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';

export const ROW_ICON_SIZE = 16;

/** Styles that the search results and the lists of areas share. */
export const listStyles = StyleSheet.create({
  spinner: { marginVertical: spaces.tds_global_space_16 },
  caption: {
    ...fonts.style.tds_ui_font_footnote_regular,
    marginHorizontal: spaces.tds_global_space_16,
    marginTop: spaces.tds_global_space_16,
    marginBottom: spaces.tds_global_space_4,
    color: colors.tds_global_color_grey_50,
  },
  row: {
    minHeight: spaces.tds_global_space_48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_8,
  },
  text: { ...fonts.style.tds_ui_font_medium_regular, flex: 1, color: colors.tds_global_color_black },
  unavailable: { color: colors.tds_global_color_grey_40 },
});
