/*
 * Renders the black strip that belongs to a discounted price: the original price, struck through,
 * and then a red tag with the discount percentage. `small` selects the font set and the triangle
 * size, and it is also one of the conditions for shortening the original price.
 */
import { StyleSheet, View } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { formatPriceWithCurrency } from '@/core/money';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LeftTriangle } from '@/icons';
import { getDiscountPercentageFormatted } from '../../productUtils/prices';
import type { ProductContract } from '../../types';

type Props = { product: ProductContract; price: number; originPrice: number; small: boolean };

export function DiscountStrip({ product, price, originPrice, small }: Props) {
  // If this label is empty, the triangle and the red tag are both left out and the strip holds
  // only the struck price.
  const label = getDiscountPercentageFormatted(price, originPrice);
  // Both font sets have the keys `price` and `label`, so the markup below does not depend on the
  // size.
  const font = small ? smallFonts : largeFonts;
  const struck = formatPriceWithCurrency(originPrice, product.priceUnit);
  // In a tight strip, a text with "1,250.00" is shortened to "1,250". A price of 1250.50 keeps its
  // decimals, because its text has no ".00", and 999 is below the limit, so it stays as it is.
  const isTight = IS_NARROW_SCREEN && small && originPrice >= 1000;

  return (
    <View style={styles.strip}>
      <Text
        {...accessibility(`${product.title}_total_original_price`)}
        numberOfLines={1}
        style={[font.price, styles.struck]}
      >
        {isTight ? struck.replace('.00', '') : struck}
      </Text>
      {!!label && (
        <>
          <LeftTriangle small={small} />
          <View style={styles.tag}>
            <Text
              {...accessibility(`${product.title}_total_percent_discount`)}
              style={[font.label, styles.label]}
            >
              {label}
            </Text>
          </View>
        </>
      )}
    </View>
  );
}

const smallFonts = StyleSheet.create({
  price: { ...fonts.style.tds_ui_font_caption_regular, lineHeight: 12 },
  label: { ...fonts.style.tds_ui_font_caption_bold, lineHeight: 12 },
});
const largeFonts = StyleSheet.create({
  price: { ...fonts.style.tds_ui_font_medium_regular, lineHeight: 17 },
  label: { ...fonts.style.tds_ui_font_medium_bold, lineHeight: 17 },
});

/**
 * `maxWidth` on the strip and `flexShrink` on the struck price work together: a long price is cut
 * to one line before it can push the tag out of the box. The margin of -0.5 lets the tag overlap
 * the triangle slightly.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 15,
    paddingVertical: spaces.tds_global_space_1,
    paddingLeft: spaces.tds_global_space_8,
    paddingRight: spaces.tds_global_space_2,
    borderBottomLeftRadius: radius.tds_global_radius_8,
    borderTopRightRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_black,
  },
  struck: {
    flexShrink: 1,
    marginRight: spaces.tds_global_space_3,
    color: colors.tds_global_color_white,
    textDecorationLine: 'line-through',
  },
  tag: {
    marginLeft: -0.5,
    paddingRight: spaces.tds_global_space_4,
    borderTopRightRadius: radius.tds_global_radius_6,
    borderBottomRightRadius: radius.tds_global_radius_6,
    backgroundColor: colors.tds_global_color_red,
  },
  label: { color: colors.tds_global_color_white },
});
