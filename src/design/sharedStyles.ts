import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { colors } from './tokens/colors';
import { fonts } from './tokens/fonts';
import { radius } from './tokens/radius';
import { spaces } from './tokens/spaces';

const dropShadow = (down: number, shadowOpacity: number, shadowRadius: number) => ({
  shadowColor: colors.tds_global_color_black,
  shadowOffset: { width: 0, height: down },
  shadowOpacity,
  shadowRadius,
});

export const sharedStyles = StyleSheet.create({
  flex1: { flex: 1 },
  flex09: { flex: 0.9 },
  productDisableOpacity: { opacity: 0.8 },
  shadow: dropShadow(4, 0.08, 12),
  shadowTabBar: dropShadow(0, 0.16, 18),
  shadowTabBarAndroid: { shadowOffset: { width: 0, height: 12 }, shadowOpacity: 1, elevation: 24 },
  divider: { borderColor: colors.tds_global_color_grey_20, borderBottomWidth: 1 },
  dividerTop: { borderColor: colors.tds_global_color_grey_20, borderTopWidth: 1 },
  flashMessage: {
    ...dropShadow(6, 0.12, 6),
    elevation: 8,
    top: spaces.tds_global_space_40,
    marginHorizontal: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
    alignItems: 'center',
    borderRadius: radius.tds_global_radius_4,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    backgroundColor: colors.tds_global_color_white,
  },
  flashMessageTitle: {
    ...fonts.style.tds_ui_font_body_semi,
    marginLeft: spaces.tds_global_space_16,
    ...Platform.select<TextStyle>({ android: { lineHeight: 30 } }),
  },
  flashMessageText: { ...fonts.style.tds_ui_font_footnote_semi, marginLeft: spaces.tds_global_space_16 },
  pressedCategory: {
    position: 'absolute',
    inset: 0,
    backgroundColor: colors.tds_global_color_grey_30,
    opacity: 0.2,
  },
  pressedContainer: { backgroundColor: colors.tds_global_color_grey_10 },
  outOfStockButton: { backgroundColor: colors.tds_global_color_grey_20, width: 155 },
  outOfStockText: {
    ...fonts.style.tds_ui_font_footnote_semi,
    color: colors.tds_global_color_grey_50,
    textAlign: 'center',
  },
  headerTitleStyle: { ...fonts.style.tds_ui_font_heading_h3_semi, alignSelf: 'center' },
});
