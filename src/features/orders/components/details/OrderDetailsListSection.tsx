import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { orderStyles } from '../orderStyles';
import { ProductsCancelled } from '../status/StatusStrip';

type Props = Pick<ViewProps, 'onLayout'> & {
  itemsAmount: number;
  sellerName: string;
  isOrderCancelled?: boolean;
  isCancelledByCustomer?: boolean;
};

export function OrderDetailsListSectionV2({
  itemsAmount,
  sellerName,
  isOrderCancelled,
  isCancelledByCustomer,
  onLayout,
}: Props) {
  const { t } = useTranslation();
  return (
    <View onLayout={onLayout} style={styles.heading} {...accessibility('order')}>
      {isOrderCancelled && !isCancelledByCustomer && <ProductsCancelled />}
      <Text style={fonts.style.tds_ui_font_heading_semi}>{t('order.label.seller', { sellerName })}</Text>
      {!isOrderCancelled && (
        <Text style={orderStyles.note}>{t('order.label.itemsOrdered', { itemsCount: itemsAmount })}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    gap: spaces.tds_global_space_2,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
});
