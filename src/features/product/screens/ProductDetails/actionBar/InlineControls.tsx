import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { formatPriceWithCurrency } from '@/core/money';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useProductAvailability } from '@/features/product/hooks/useProductAvailability';
import { useTotal } from '@/features/product/hooks/useTotal';
import type { Purchase } from '../types';
import { estimatedWeight } from './amounts';
import { AddOrCount } from './controls';

/** Shows the add button or the quantity stepper inside the page. Used if the page has no action bar. */
export function InlineControls(purchase: Purchase) {
  return (
    <View style={styles.controls}>
      {purchase.product.isWeightedFresh && <WeightAndTotal {...purchase} />}
      <AddOrCount {...purchase} />
    </View>
  );
}

function WeightAndTotal({ product, quantity }: Purchase) {
  const { t } = useTranslation();
  const { isDisabled } = useProductAvailability(product);
  const { total } = useTotal(product, quantity ?? 1);
  const weight = estimatedWeight(product, quantity);
  const price = t('product.label.totalAmount', {
    totalAmount: formatPriceWithCurrency(total, product.priceUnit),
  });
  return (
    <Text style={fonts.style.tds_ui_font_medium_semi}>
      {quantity === undefined || isDisabled
        ? `${t('product.message.estimatedWeight')} ${weight}`
        : `${price} ${t('product.message.for')} ${weight} (${t('product.message.estimate')})`}
    </Text>
  );
}

const styles = StyleSheet.create({
  controls: { gap: spaces.tds_global_space_8, paddingBottom: spaces.tds_global_space_16 },
});
