import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CURRENCY_CODES } from '@/configuration/constants/values';
import { formatPrice, formatPriceWithCurrency, getCurrencySymbol } from '@/core/money';
import { accessibility } from '@/design/accessibility';
import { FittedLine } from '@/design/atoms/FittedLine';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { getAdjustedMOQ, getDiscountPercentageFormatted, isPriceDiscounted } from '../productUtils/prices';

export const SMALL_PRICE_HEIGHT = 24.18;

type Props = {
  /** `displayPrice` and `originPrice` are the prices of one pack. */
  displayPrice?: number | null;
  originPrice?: number | null;
  priceUnit?: string;
  isHorizontal?: boolean;
  isDiscountPercentageVisible?: boolean;
  small?: boolean;
  hideDiscount?: boolean;
  accessibilityIdPrefix?: string;
  /** Shows the price per kilogram instead of the price per pack. `moq` is the weight of a pack in kilograms. */
  showKg?: boolean;
  moq?: number | null;
};

/** The price of a product in a list. Renders nothing if there is no price. */
export function DiscountPrice({
  displayPrice,
  originPrice,
  priceUnit = CURRENCY_CODES.THB,
  isHorizontal = false,
  isDiscountPercentageVisible = true,
  small = false,
  hideDiscount = false,
  accessibilityIdPrefix: prefix = 'product',
  showKg = false,
  moq,
}: Props) {
  const { t } = useTranslation();
  const divisor = showKg ? getAdjustedMOQ(moq ?? 0) : 1;
  if (!displayPrice || !divisor) return null;

  const price = displayPrice / divisor;
  const original = (originPrice ?? 0) / divisor;
  const isDiscounted = !hideDiscount && isPriceDiscounted(price, original);
  const percent = isDiscountPercentageVisible && getDiscountPercentageFormatted(price, original);
  const tint = isDiscounted && styles.red;
  const note = small ? fonts.style.tds_ui_font_footnote_regular : fonts.style.tds_ui_font_body_regular;

  return (
    <View style={isHorizontal && styles.horizontal}>
      <FittedLine
        {...accessibility(`${prefix}_total_display_price`)}
        style={[small ? styles.small : styles.large, tint]}
      >
        {showKg ? (
          <>
            {formatPrice(price)}
            <Text
              style={[fonts.style.tds_ui_font_caption_regular, tint]}
            >{` ${getCurrencySymbol(priceUnit)}`}</Text>
            <Text
              style={[fonts.style.tds_ui_font_footnote_bold, tint]}
            >{` /${t('weightedFresh.label.kg')}`}</Text>
          </>
        ) : (
          formatPriceWithCurrency(price, priceUnit)
        )}
      </FittedLine>
      {isDiscounted && (
        <View style={[styles.discount, !small && styles.spaced]}>
          <Text
            {...accessibility(`${prefix}_total_original_price`)}
            numberOfLines={1}
            style={[note, small && !isHorizontal && styles.stacked, styles.struck]}
          >
            {formatPriceWithCurrency(original, priceUnit)}
          </Text>
          {!!percent && (
            <Text {...accessibility(`${prefix}_total_percent_discount`)} style={[note, styles.red]}>
              {percent}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  horizontal: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spaces.tds_global_space_6,
    marginRight: spaces.tds_global_space_10,
  },
  small: { ...fonts.style.tds_ui_font_body_semi, lineHeight: SMALL_PRICE_HEIGHT, height: SMALL_PRICE_HEIGHT },
  large: { ...fonts.style.tds_ui_font_heading_h2_semi, lineHeight: 36, height: 36 },
  red: { color: colors.tds_global_color_red },
  discount: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  spaced: { marginTop: spaces.tds_global_space_2 },
  stacked: { ...fonts.style.tds_ui_font_caption_regular, marginTop: -spaces.tds_global_space_2 },
  struck: { color: colors.tds_global_color_grey_40, textDecorationLine: 'line-through' },
});
