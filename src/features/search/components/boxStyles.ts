import { StyleSheet } from 'react-native';
import { IS_NARROW_SCREEN, SEARCH_INPUT_HEIGHT } from '@/configuration/constants/layout';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

/** Styles for both search boxes: the box to type in, and the box that opens the search page. */
export const boxStyles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    height: SEARCH_INPUT_HEIGHT,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_24,
    borderColor: colors.tds_global_color_grey_20,
    backgroundColor: colors.tds_global_color_white,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: IS_NARROW_SCREEN ? spaces.tds_global_space_6 : spaces.tds_global_space_10,
    paddingLeft: spaces.tds_global_space_12,
    paddingRight: IS_NARROW_SCREEN ? spaces.tds_global_space_4 : spaces.tds_global_space_12,
    overflow: 'hidden',
  },
  text: { ...fonts.style.tds_ui_font_body_regular, flexShrink: 1 },
  placeholder: { color: colors.tds_global_color_grey_50 },
  button: { paddingLeft: spaces.tds_global_space_4, paddingRight: spaces.tds_global_space_14 },
});
