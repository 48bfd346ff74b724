/*
 * Defines the custom tags of the delivery texts as tables from tag name to icon, box style or
 * font. The label drawer looks tags up in these tables, and the HTML engine gets its renderers and
 * styles from the same tables, so a new row reaches both. Tag names must be in lower case, because
 * `parseLabel` converts a name to lower case before it looks for it in `ProductHtmlCustomTags`.
 */
import type { MixedStyleDeclaration } from '@native-html/render';
import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import {
  DeliveryIconThirdPartyZiz,
  type IconProps,
  NextDayDeliveryZiz,
  OnDemandExpressIcon,
  OnDemandExpressThaiIcon,
  PreOrderIcon,
  SameDayDeliveryIcon,
} from '@/icons';

// The custom HTML tags that the product service uses in its delivery texts.

type IconSize = IconProps & { top?: number };

const TRUCK = { width: 27, height: 17 };
const SMALL_TRUCK = { width: 18, height: 12 };

/**
 * Each row holds a component and the props that are spread onto it. The type does not show that an
 * unknown tag gives undefined, so a lookup needs a fallback, as in the label drawer.
 */
export const ICON_TAGS: Record<string, [ComponentType<IconSize>, IconSize]> = {
  samedaytruckicon: [SameDayDeliveryIcon, { ...TRUCK, top: 0 }],
  samedaytruckiconsmall: [SameDayDeliveryIcon, { ...SMALL_TRUCK, top: 0 }],
  nextdaytruckicon: [NextDayDeliveryZiz, TRUCK],
  nextdaytruckiconsmall: [NextDayDeliveryZiz, SMALL_TRUCK],
  truck3picon: [DeliveryIconThirdPartyZiz, TRUCK],
  truck3piconsmall: [DeliveryIconThirdPartyZiz, SMALL_TRUCK],
  preordericon: [PreOrderIcon, { width: 16, height: 16 }],
  preordericonsmall: [PreOrderIcon, { width: 12, height: 12 }],
  expressdeliveryiconsmall: [OnDemandExpressIcon, { size: 56 }],
  expressdeliveryiconmedium: [OnDemandExpressIcon, { size: 69 }],
  expressdeliveryiconlarge: [OnDemandExpressIcon, { size: 86 }],
  expressdeliverythaiiconsmall: [OnDemandExpressThaiIcon, { size: 56 }],
  expressdeliverythaiiconmedium: [OnDemandExpressThaiIcon, { size: 69 }],
  expressdeliverythaiiconlarge: [OnDemandExpressThaiIcon, { size: 86 }],
};

const MARGIN_SIDES = { mt: 'marginTop', mr: 'marginRight', mb: 'marginBottom', ml: 'marginLeft' };
/**
 * Each side is combined with each size, which gives 4 × 9 = 36 tags: "mt" and 8 become `mt8` with
 * `marginTop: 8`. A size outside this list, as in `ml7`, is not a known tag, so `parseLabel`
 * returns undefined for it.
 */
const MARGIN_SIZES = [2, 3, 4, 5, 6, 8, 10, 12, 16];

/**
 * The label drawer also reads `flexDirection` from these rows: the children of a row each get
 * their own view.
 */
export const BOX_TAGS: Record<string, ViewStyle> = {
  ...Object.fromEntries(
    Object.entries(MARGIN_SIDES).flatMap(([prefix, side]) =>
      MARGIN_SIZES.map((size) => [prefix + size, { [side]: size }]),
    ),
  ),
  pl24: { paddingLeft: spaces.tds_global_space_24 },
  displayflex: { flexDirection: 'row', alignItems: 'center' },
  badgecontainer: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: 0.8,
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_30,
  },
  badgecontent: { alignSelf: 'flex-start', maxWidth: '100%', padding: spaces.tds_global_space_4 },
  popupbadgecontent: { alignSelf: 'flex-start', maxWidth: '100%', padding: spaces.tds_global_space_8 },
};

const black = colors.tds_global_color_black;
/** Returns the style for a font weight. `fontWeight` is always "normal", because each weight is a separate font file. */
const weight = (name: keyof typeof fonts.family.notoSans) =>
  ({ fontFamily: fonts.family.notoSans[name], fontWeight: 'normal' }) as const;

/**
 * `weight` is spread last, so that its font file and its "normal" weight replace the values from
 * the token.
 */
export const BOLD = { ...fonts.style.tds_ui_font_medium_bold, ...weight('bold') };

/**
 * All fields are optional, because a tag sets only what it changes and inherits the rest from the
 * tags around it.
 */
type Font = { fontSize?: number; color?: string } & Partial<ReturnType<typeof weight>>;

/**
 * The size tags also set the colour to black, so the nesting order counts: `graytext` inside
 * `fontsizesmall` is grey, but `fontsizesmall` inside `graytext` is black.
 */
export const TEXT_TAGS: Record<string, Font> = {
  fontsizeextrasmall: { fontSize: 10, color: black },
  fontsizesmall: { fontSize: 12, color: black },
  fontsizemedium: { fontSize: 14, color: black },
  fontsizelarge: { fontSize: 16, color: black },
  fontsizeextralarge: { fontSize: 20, color: black },
  fontweightlight: weight('regular'),
  fontweightmedium: weight('semi'),
  fontweightbold: weight('bold'),
  graytext: { color: colors.tds_global_color_grey_50 },
  redtext: { color: colors.tds_global_color_red_90 },
  bluetext: { color: colors.tds_global_color_bright_blue },
  purpletext: { color: colors.tds_global_color_purple_20 },
  orangetext: { color: colors.tds_global_color_orange_10 },
};

export const ProductCustomHtmlDefaultStyles: Record<string, MixedStyleDeclaration> = {
  // In a row, texts shrink to leave room for the icons.
  ...Object.fromEntries(Object.entries(TEXT_TAGS).map(([tag, style]) => [tag, { ...style, flexShrink: 1 }])),
  b: BOLD,
  // Space for the bullets.
  ul: { margin: 0, paddingLeft: spaces.tds_global_space_16 },
  li: { marginTop: spaces.tds_global_space_8, color: black },
};

/**
 * The three names at the end have no table row, because both renderers handle them with separate
 * code. Without an entry here, `parseLabel` would reject them and the engine would get no model
 * for them.
 */
export const ProductHtmlCustomTags = [
  ...Object.keys({ ...ICON_TAGS, ...BOX_TAGS, ...TEXT_TAGS }),
  'offertocarryproduct',
  'gradienttext',
  'ellipsistext',
];

export const customSystemFonts: string[] = Object.values(fonts.family.commonFont);
