import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { formatPriceWithCurrency } from '@/core/money';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { useWording } from '../../hooks/useWording';
import { getSlabPricesWithZeroTierFromSlabPrices } from '../../productUtils/formatProduct';
import { getPriceDivisor } from '../../productUtils/prices';
import { formatQuantityRange } from '../../productUtils/slabTiers';
import type { ProductContract } from '../../types';

const RED_COLUMN = 1;
const ROOMY_COLUMN_COUNT = 3;

const UNITS = { word: 'product.label.units', open: 'product.label.qtyRangePlusUnits' } as const;
const KILOGRAMS = { word: 'weightedFresh.label.kg', open: 'product.label.kgQtyRangePlusUnits' } as const;

export function SlabPricesTableHorizontal({ product }: { product: ProductContract }) {
  const { t } = useTranslation();
  const { isKgMode } = useWording();
  const tiers = getSlabPricesWithZeroTierFromSlabPrices(
    product.slabPrices,
    product.displayPrice,
  )?.slabPriceTiers;
  if (!tiers) return null;

  const isPerKg = isKgMode && product.isWeightedFresh;
  const measure = isPerKg ? KILOGRAMS : UNITS;
  const divisor = getPriceDivisor(product, isKgMode);
  const isCrowded = tiers.length > ROOMY_COLUMN_COUNT;
  const rangeText = (from: number, next?: number) =>
    next ? `${formatQuantityRange(from, next)} ${t(measure.word)}` : t(measure.open, { qtyRange: from });

  return (
    <View style={styles.table}>
      <View style={styles.row}>
        {tiers.map(({ tier, quantity }, column) => (
          <View
            key={tier}
            style={[styles.cell, styles.rangeCell, { backgroundColor: colors.tds_yellow_with_red[column] }]}
          >
            <Text
              {...accessibility(`slab_price_unit_range${column + 1}`)}
              style={[styles.range, column === RED_COLUMN && styles.onRed, isCrowded && styles.crowdedRange]}
            >
              {rangeText(quantity, tiers[column + 1]?.quantity)}
            </Text>
          </View>
        ))}
      </View>
      <View style={[styles.row, styles.prices]}>
        {tiers.map(({ tier, priceInVat }, column) => (
          <View key={tier} style={[styles.cell, styles.priceCell, column > 0 && styles.divided]}>
            <Text
              {...accessibility(`slab_price_unit_price${column + 1}`)}
              style={[styles.price, isCrowded && styles.crowdedPrice]}
            >
              {formatPriceWithCurrency(priceInVat / divisor, product.priceUnit)}
              {isPerKg && <Text style={styles.perKg}>{` /${t(measure.word)}`}</Text>}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const CORNER = radius.tds_global_radius_8;

const styles = StyleSheet.create({
  table: { overflow: 'hidden', borderRadius: CORNER },
  row: { flexDirection: 'row' },
  prices: {
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.tds_global_color_grey_20,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
  },
  cell: { flex: 1, justifyContent: 'center', paddingHorizontal: spaces.tds_global_space_2 },
  rangeCell: { minHeight: 20 },
  priceCell: { minHeight: 38 },
  divided: { borderLeftWidth: 1, borderColor: colors.tds_global_color_grey_20 },
  range: { ...fonts.style.tds_ui_font_footnote_bold, textAlign: 'center' },
  onRed: { color: colors.tds_global_color_white },
  price: { ...fonts.style.tds_ui_font_body_bold, textAlign: 'center' },
  perKg: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_grey_50 },
  crowdedRange: { fontSize: 10 },
  crowdedPrice: { fontSize: 13 },
});
