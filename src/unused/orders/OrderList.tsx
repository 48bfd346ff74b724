// Unused. Instead, `OrderListV2` and `OrderCardV2` show the orders.
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { CURRENCY_CODES } from '@/configuration/constants/values';
import { FlatList } from '@/design/lists/FlatList';
import { colors } from '@/design/tokens/colors';
import { DateBox } from '@/features/orders/components/DateBox';
import { CardDate, CardFrame } from '@/features/orders/components/list/CardFrame';
import { LIST_SETTINGS, NoOrders, OrderRow } from '@/features/orders/components/list/listParts';
import { getProductShopName } from '@/features/product/productUtils/facts';
import { getAppBrandName, useLanguage } from '@/localisation/locale';
import { OrderOverviewDisplayStatus } from './constants';
import {
  combine1PConsignmentFulfillments,
  fulfilmentOf,
  getOrderDeliveryDates,
  getOrderStatus,
  getOrderStatusLabel,
} from './helpers';
import { formatPriceWithCurrencyOrderDetails } from './money';
import type { FirstOrder } from './records';

type Props = {
  orders?: readonly FirstOrder[];
  onItemPress: (order: FirstOrder, sellerName?: string, status?: OrderOverviewDisplayStatus) => void;
  onCategoryListPress: () => void;
};

export function OrderList({ orders, onItemPress, onCategoryListPress }: Props) {
  if (!orders?.length) return <NoOrders onCategoryListPress={onCategoryListPress} />;
  return (
    <FlatList
      {...LIST_SETTINGS}
      data={orders}
      keyExtractor={({ id, fulfillment }) => `${id}${fulfillment?.sellerName}`}
      renderItem={({ item }) => (
        <OrderListItem
          order={item}
          onPress={() => onItemPress(item, item.fulfillment?.sellerName, getOrderStatus(item))}
        />
      )}
    />
  );
}

export const OrderListItem = ({ order, onPress }: { order: FirstOrder; onPress: () => void }) => (
  <OrderRow
    onPress={onPress}
    style={getOrderStatus(order) === OrderOverviewDisplayStatus.UNPAID && styles.unpaid}
  >
    <OrderCard order={order} />
  </OrderRow>
);

function useSellerText(order: FirstOrder) {
  const { t } = useTranslation();
  const language = useLanguage();
  if (order.lineItems?.length) return getProductShopName(order.lineItems[0]?.productDetails, language);
  const only = fulfilmentOf(order);
  if (only) return only.sellerName;
  const sellersAmount = combine1PConsignmentFulfillments(order.fulfillments ?? []).length;
  return sellersAmount === 1
    ? getAppBrandName(language)
    : t('order.label.fulfilledBySellers', { sellersAmount });
}

export function OrderCard({ order }: { order: FirstOrder }) {
  const language = useLanguage();
  const seller = useSellerText(order);
  const status = getOrderStatus(order);
  const lines = order.lineItems ?? [];
  const { deliveryDate, deliveredDate } = getOrderDeliveryDates(order, language);
  const amount = lines.reduce((sum, { price, voucherPrice }) => sum + (price ?? 0) - (voucherPrice ?? 0), 0);

  return (
    <CardFrame
      seller={seller}
      status={getOrderStatusLabel(status, language)}
      delivery={
        <DateBox>
          <CardDate text={deliveryDate} />
          {status === OrderOverviewDisplayStatus.DELIVERED && <CardDate text={deliveredDate} isDelivered />}
        </DateBox>
      }
      pictures={lines.map(({ productDetails }) => productDetails?.imageUrls?.[0])}
      name={order.id}
      itemsCount={lines.length || (order.noOfLineItems?.count ?? 0)}
      amount={formatPriceWithCurrencyOrderDetails(
        amount,
        lines[0]?.productDetails?.priceUnit ?? CURRENCY_CODES.THB,
      )}
    />
  );
}

const styles = StyleSheet.create({
  unpaid: { backgroundColor: colors.withOpacity(colors.tds_global_color_red_20, 0.06) },
});
