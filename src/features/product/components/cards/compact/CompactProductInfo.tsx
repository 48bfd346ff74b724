import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useWording } from '../../../hooks/useWording';
import { getAdjustedMOQ } from '../../../productUtils/prices';
import { getWeightedFreshPricePerUnitString } from '../../../productUtils/texts';
import type { ProductContract } from '../../../types';

type Props = { product: ProductContract; targetSlabTierQtyRangeLabel?: string; displayPricePerUnit: number };

function useDetailLine({ product, targetSlabTierQtyRangeLabel: range, displayPricePerUnit }: Props) {
  const { t } = useTranslation();
  const { language, isKgMode } = useWording();
  const { isWeightedFresh, moq, size, priceUnit } = product;

  if (range) return { id: 'compact_list_item_slab_price_tier_qty_range', text: range, style: styles.range };
  if (!isWeightedFresh) return { id: 'compact_list_item_size', text: size };
  if (isKgMode)
    return {
      id: 'compact_list_item_moq',
      style: styles.minimum,
      text: moq ? t('product.label.minimumOrderKg', { qty: getAdjustedMOQ(moq) }) : '',
    };
  return {
    id: 'compact_list_item_price_per_unit',
    // A pack's price is not a kilogram's.
    text: getWeightedFreshPricePerUnitString(
      { size, priceUnit, displayPricePerUnit: displayPricePerUnit / (moq || 1) },
      language,
    ),
  };
}

export function CompactProductInfo(props: Props) {
  const detail = useDetailLine(props);
  return (
    <View style={styles.info}>
      <Text {...accessibility('compact_list_item_title')} numberOfLines={2} style={styles.title}>
        {props.product.title}
      </Text>
      {!!detail.text && (
        <Text {...accessibility(detail.id)} numberOfLines={1} style={[styles.detail, detail.style]}>
          {detail.text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { flex: 1, gap: spaces.tds_global_space_2 },
  title: { ...fonts.style.tds_ui_font_footnote_bold, lineHeight: 16 },
  detail: { ...fonts.style.tds_ui_font_footnote_regular, lineHeight: 16 },
  // Smaller, or the weight at its end would be cut off.
  minimum: { fontSize: 10.5 },
  range: { color: colors.tds_global_color_red_90 },
});
