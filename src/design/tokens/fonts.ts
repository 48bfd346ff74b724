import { StyleSheet } from 'react-native';
import { colors } from './colors';

export const fontSizeGlobal = {
  tds_global_font_size_40: 40,
  tds_global_font_size_32: 32,
  tds_global_font_size_30: 30,
  tds_global_font_size_24: 24,
  tds_global_font_size_20: 20,
  tds_global_font_size_18: 18,
  tds_global_font_size_16: 16,
  tds_global_font_size_15: 15,
  tds_global_font_size_14: 14,
  tds_global_font_size_13: 13,
  tds_global_font_size_12: 12,
  tds_global_font_size_11: 11,
  tds_global_font_size_10: 10,
  tds_global_font_size_9: 9,
  tds_global_font_size_8: 8,
  tds_global_font_size_7: 7,
  tds_global_font_size_5: 5,
};

const family = {
  notoSans: { regular: 'NotoSansThai-Regular', semi: 'NotoSansThai-SemiBold', bold: 'NotoSansThai-Bold' },
  notoLooped: { regular: 'NotoLoopedThai-Regular', semi: 'NotoLoopedThai-Regular' },
  roboto: { regular: 'Roboto-Regular', bold: 'Roboto-Bold' },
  commonFont: {
    regular: 'IBMPlexSansThai-Regular',
    semi: 'IBMPlexSansThai-SemiBold',
    bold: 'IBMPlexSansThai-Bold',
  },
} as const;

const color = colors.tds_global_color_black;

const variants = {
  heading_large: { fontSize: fontSizeGlobal.tds_global_font_size_40, color },
  heading_h1: { fontSize: fontSizeGlobal.tds_global_font_size_32, color },
  heading_h2: { fontSize: fontSizeGlobal.tds_global_font_size_24, color },
  heading: { fontSize: fontSizeGlobal.tds_global_font_size_18, color },
  heading_h3: { fontSize: fontSizeGlobal.tds_global_font_size_20, color },
  body: { fontSize: fontSizeGlobal.tds_global_font_size_16, color },
  medium: { fontSize: fontSizeGlobal.tds_global_font_size_14 },
  subText: { fontSize: fontSizeGlobal.tds_global_font_size_13, color },
  footnote: { fontSize: fontSizeGlobal.tds_global_font_size_12, color },
  caption: { fontSize: fontSizeGlobal.tds_global_font_size_10, color },
  grey_text: { fontSize: fontSizeGlobal.tds_global_font_size_10, color: colors.tds_global_color_grey_50 },
};

const weights = ['regular', 'semi', 'bold'] as const;

type Weight = (typeof weights)[number];
type FontStyle = { fontSize: number; color?: string; fontFamily: string };
type FontStyles<Prefix extends string> = Record<`${Prefix}_${keyof typeof variants}_${Weight}`, FontStyle>;

/** Creates a style for each variant in each weight. Every weight has its own font file, so no style sets `fontWeight`. */
function fontStyles<Prefix extends string>(prefix: Prefix, files: Record<Weight, string>) {
  const entries = weights.flatMap((weight) =>
    Object.entries(variants).map(([name, variant]) => [
      `${prefix}_${name}_${weight}`,
      { ...variant, fontFamily: files[weight] },
    ]),
  );
  return Object.fromEntries(entries) as FontStyles<Prefix>;
}

const createStyleFont = () => fontStyles('tds_ui_font', family.notoSans);
const createStyleFontV2 = () => fontStyles('tds_ui_font_v2', family.commonFont);

export const fonts = {
  family,
  style: StyleSheet.create({
    ...createStyleFont(),
    ...createStyleFontV2(),
    tds_ui_font_number_bold: {
      fontFamily: family.roboto.bold,
      fontSize: fontSizeGlobal.tds_global_font_size_20,
    },
  }),
};
