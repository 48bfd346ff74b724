/*
 * Derives a unit price from the price and size of a product and renders it as a line of grey text,
 * or renders nothing if there is no usable unit price.
 */
import { StyleSheet } from 'react-native';
import { formatPriceWithCurrency } from '@/core/money';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { useWording } from '../../hooks/useWording';
import { calculateUnitPrice } from '../../productUtils/prices';
import { formatUnitDescription, getUnitDescription } from '../../productUtils/texts';
import type { ProductContract } from '../../types';

/**
 * Shows the price per unit, such as "10.00 ฿ per pc". A product with tier prices has this line only if it is sold by weight.
 */
export function UnitPriceLine({ product, price }: { product: ProductContract; price: number }) {
  const { language, isKgMode } = useWording();
  const { size, moq, isWeightedFresh } = product;
  const hasTiers = (product.slabPricesWithZeroTier?.slabPriceTiers.length ?? 0) > 1;
  // `|| 0` also catches NaN. Without it, NaN would pass the check below, because `NaN <= 0` is
  // false.
  const unitPrice = isWeightedFresh ? price : calculateUnitPrice(size ?? '', price) || 0;
  if ((hasTiers && !isWeightedFresh) || unitPrice <= 0) return null;

  // Outside kg mode, the price of a weighted product is divided by `moq`: 95 with a `moq` of 0.5
  // gives 190. If `moq` is missing or 0, the divisor is 1.
  const amount = formatPriceWithCurrency(
    isWeightedFresh && !isKgMode ? price / (moq || 1) : unitPrice,
    product.priceUnit,
  );
  return (
    <Text {...accessibility(`${product.title}_total_unit_price`)} style={styles.line}>
      {formatUnitDescription(amount, getUnitDescription(size, isWeightedFresh, language))}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_grey_50 },
});
