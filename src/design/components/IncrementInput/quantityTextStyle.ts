import { Platform, type TextStyle } from 'react-native';
import { uncoveredPaddingsRefactorFlag } from '@/configuration/flags/uncoveredPaddings';
import { colors } from '../../tokens/colors';
import { fonts } from '../../tokens/fonts';
import type { Size } from '../../tokens/sizes';
import { spaces } from '../../tokens/spaces';

// Sets no line height. Without a line height, a text field centres its text at every font size.
const baseStyles: Record<Size, TextStyle> = {
  Small: fonts.style.tds_ui_font_body_bold,
  Medium: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red },
  Large: { ...fonts.style.tds_ui_font_number_bold, color: colors.tds_global_color_red },
};

/**
 * The font sizes for long texts. A size applies to texts longer than `plain` characters, or longer than `withKg` characters if
 * "kg" is shown after them.
 */
const shrinking: Record<Size, { fontSize: number; plain?: number; withKg: number }[]> = {
  Small: [
    { fontSize: 15, plain: 3, withKg: 3 },
    { fontSize: 12, plain: 4, withKg: 1 },
    { fontSize: 11, withKg: 2 },
    { fontSize: 8, plain: 5, withKg: 3 },
    { fontSize: 7, plain: 6, withKg: 4 },
    { fontSize: 5, plain: 8, withKg: 6 },
  ],
  Medium: [
    { fontSize: 14, withKg: 6 },
    { fontSize: 13, withKg: 7 },
    { fontSize: 12, withKg: 8 },
    { fontSize: 11, withKg: 9 },
  ],
  Large: [
    { fontSize: 18, withKg: 6 },
    { fontSize: 16, withKg: 7 },
    { fontSize: 14, withKg: 8 },
    { fontSize: 12, withKg: 9 },
    { fontSize: 11, withKg: 10 },
  ],
};

export function quantityTextStyle(size: Size, { length }: string, showKg?: boolean): TextStyle {
  const rule = shrinking[size].findLast(({ plain = Infinity, withKg }) => length > (showKg ? withKg : plain));
  return { ...baseStyles[size], ...(rule && { fontSize: rule.fontSize }), textAlign: 'center' };
}

export const fieldPadding = (size: Size): TextStyle => ({
  padding: 0,
  paddingBottom:
    size === 'Small' && Platform.OS === 'android' && uncoveredPaddingsRefactorFlag()
      ? spaces.tds_global_space_4
      : 0,
});
