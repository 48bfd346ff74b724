import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { ProductContract } from '../../types';
import { SlabPriceIcon } from './SlabPriceIcon';
import { SlabPricesTableHorizontal } from './SlabPricesTableHorizontal';
import { WholesalePricesTable, type WholesalePricesTableProps } from './WholesalePricesTable';

type Props = WholesalePricesTableProps & { product?: ProductContract; containerStyle?: StyleProp<ViewStyle> };

export function WholesalePricesSection({ product, containerStyle, ...table }: Props) {
  const { t } = useTranslation();
  if ((table.slabPriceTiersWithZeroTier?.length ?? 0) < 2) return null;

  return (
    <View style={[styles.section, containerStyle]}>
      <View style={styles.heading}>
        <SlabPriceIcon collections={product?.collections} />
        <Text style={table.small ? fonts.style.tds_ui_font_subText_semi : fonts.style.tds_ui_font_body_semi}>
          {t(product ? 'product.label.slabPriceSaveMore' : 'product.label.slabPrice')}
        </Text>
      </View>
      {product ? <SlabPricesTableHorizontal product={product} /> : <WholesalePricesTable {...table} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spaces.tds_global_space_8, paddingBottom: spaces.tds_global_space_24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
});
