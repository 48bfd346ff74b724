import { StyleSheet } from 'react-native';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

/** Styles that the pages of rewards, vouchers and lucky draws share. */
export const offerStyles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 2.5, backgroundColor: colors.tds_global_color_grey_10 },
  card: {
    overflow: 'hidden',
    marginHorizontal: spaces.tds_global_space_16,
    marginBottom: spaces.tds_global_space_16,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  cardBody: { gap: spaces.tds_global_space_4, padding: spaces.tds_global_space_12 },
  section: { gap: spaces.tds_global_space_4, padding: spaces.tds_global_space_16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  spread: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.tds_global_space_8,
  },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: spaces.tds_global_space_12,
    marginTop: spaces.tds_global_space_16,
  },
  bottomBar: {
    ...sharedStyles.dividerTop,
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
  centred: { alignItems: 'center', gap: spaces.tds_global_space_8 },
  centredTitle: { ...fonts.style.tds_ui_font_heading_h3_semi, textAlign: 'center' },
  centredText: {
    ...fonts.style.tds_ui_font_medium_regular,
    color: colors.tds_global_color_grey_50,
    textAlign: 'center',
  },
  text: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  note: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  link: { ...fonts.style.tds_ui_font_footnote_semi, color: colors.tds_global_color_red_90 },
});
