import { useTranslation } from 'react-i18next';
import { formatPriceWithCurrency } from '@/core/money';
import { Text } from '@/design/atoms/Text';
import { SimpleTable } from '@/design/molecules/SimpleTable';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { useWording } from '../../hooks/useWording';
import { getSlabPricingQtyRangeLabel } from '../../productUtils/slabTiers';
import type { SlabPriceTierContract } from '../../types';

const { style } = fonts;
const NORMAL = {
  range: style.tds_ui_font_body_regular,
  price: style.tds_ui_font_body_semi,
  unit: style.tds_ui_font_footnote_regular,
};
const SMALL = {
  range: style.tds_ui_font_subText_regular,
  price: style.tds_ui_font_subText_semi,
  unit: style.tds_ui_font_caption_regular,
};

export type WholesalePricesTableProps = {
  priceUnit?: string;
  slabPriceTiersWithZeroTier?: readonly SlabPriceTierContract[];
  small?: boolean;
};

export function WholesalePricesTable({
  priceUnit,
  slabPriceTiersWithZeroTier: tiers = [],
  small,
}: WholesalePricesTableProps) {
  const { t } = useTranslation();
  const wording = useWording();
  const font = small ? SMALL : NORMAL;

  const rows = tiers.map(({ quantity, priceInVat }, position) => [
    <Text key="range" style={font.range}>
      {getSlabPricingQtyRangeLabel(quantity, tiers[position + 1]?.quantity, false, wording)}
    </Text>,
    <Text key="price" style={font.price}>
      {formatPriceWithCurrency(priceInVat, priceUnit)}
      <Text
        style={[font.unit, { color: colors.tds_global_color_grey_50 }]}
      >{` / ${t('product.label.unit')}`}</Text>
    </Text>,
  ]);
  return <SimpleTable data={rows} />;
}
