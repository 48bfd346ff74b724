import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Platform, type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

export enum BADGE_VARIANTS {
  FRESH = 'FRESH',
  FRESH_LARGE = 'FRESH_LARGE',
  PROMOTION = 'PROMOTION',
  TIER_REWARD = 'TIER_REWARD',
  EXPIRED = 'EXPIRED',
  EXPIRING = 'EXPIRING',
  OVERSUBSCRIBED = 'OVERSUBSCRIBED',
  PELVAR_REWARD = 'PELVAR_REWARD',
  OSTELO_REWARD = 'OSTELO_REWARD',
  OSTELO_PLUS_REWARD = 'OSTELO_PLUS_REWARD',
  DEDUCT_POINTS_FOR_TAX = 'DEDUCT_POINTS_FOR_TAX',
  TIERED_PROMOTION = 'TIERED_PROMOTION',
}

type Look = { container: ViewStyle; title: TextStyle };

const box: ViewStyle = {
  alignSelf: 'flex-start',
  maxWidth: '100%',
  justifyContent: 'center',
  borderRadius: radius.tds_global_radius_4,
};
const line: TextStyle = {
  textAlign: 'center',
  letterSpacing: 0.01,
  marginHorizontal: spaces.tds_global_space_8,
};

const regular = (backgroundColor?: string, color: string = colors.tds_global_color_white): Look => ({
  container: { ...box, height: 18, marginTop: spaces.tds_global_space_2, backgroundColor },
  title: {
    ...fonts.style.tds_ui_font_caption_semi,
    ...line,
    lineHeight: 16,
    top: Platform.OS === 'ios' ? -1 : 0,
    color,
  },
});

const red = regular(colors.tds_global_color_red_10, colors.tds_global_color_red_100);
const green = regular(colors.tds_global_color_green_20, colors.tds_global_color_green_100);

const ProductBadgeStylesMapping: Record<BADGE_VARIANTS, Look> = {
  FRESH: regular(),
  FRESH_LARGE: {
    container: { ...box, height: 29.14, minWidth: 67.58, marginTop: spaces.tds_global_space_5 },
    title: { ...fonts.style.tds_ui_font_body_semi, ...line, color: colors.tds_global_color_white },
  },
  PROMOTION: red,
  TIER_REWARD: {
    container: { ...green.container, marginBottom: spaces.tds_global_space_4 },
    title: { ...green.title, fontFamily: fonts.family.notoSans.regular },
  },
  EXPIRED: red,
  EXPIRING: regular(colors.tds_global_color_yellow_5, colors.tds_global_color_brown),
  OVERSUBSCRIBED: red,
  PELVAR_REWARD: regular(colors.tds_global_color_light_purple, colors.tds_global_color_purple),
  OSTELO_REWARD: green,
  OSTELO_PLUS_REWARD: green,
  DEDUCT_POINTS_FOR_TAX: regular(colors.new_accent, colors.tds_global_color_red_90),
  TIERED_PROMOTION: regular(colors.tds_global_color_yellow, colors.fg_error_dark),
};

/** The direction of the gradient: 102.33 degrees, clockwise from the top. */
const SLANT = { start: { x: 0, y: 0.39 }, end: { x: 1, y: 0.61 } };

type Props = Omit<ViewProps, 'style'> & {
  type: BADGE_VARIANTS;
  content?: string;
  containerStyle?: StyleProp<ViewStyle>;
  gradient?: Pick<LinearGradientProps, 'colors' | 'locations'>;
};

export function ProductBadge({ type, content, containerStyle, gradient, ...view }: Props) {
  const { t } = useTranslation();
  const { container, title } = ProductBadgeStylesMapping[type];
  const badge = {
    ...view,
    style: [container, containerStyle],
    children: (
      <Text numberOfLines={1} style={title}>
        {content || t('global.fresh')}
      </Text>
    ),
  };
  return gradient ? <LinearGradient {...gradient} {...SLANT} {...badge} /> : <View {...badge} />;
}
