import { ScrollView, View } from 'react-native';
import type { Story } from '@/design/story';
import { spaces } from '@/design/tokens/spaces';
import { MiraklDisplayStatus, OrderPaymentStatus } from '@/features/orders/constants';
import { OrderDetailsListFooter, OrderDetailsListHeader, OrderDetailsListSection } from './details';
import { OrderList } from './OrderList';
import { OrderPaymentStatusHeader } from './OrderPaymentStatusHeader';
import { OrderStatusSection } from './OrderStatusSection';
import { sampleFirstOrder } from './sampleFirstOrder';

const { WAITING_ACCEPTANCE, BEING_PREPARED, SHIPPED, DELIVERED, CANCELLED_BY_SELLER } = MiraklDisplayStatus;
const ignore = () => undefined;
const unpaid = sampleFirstOrder(undefined, {
  id: '#1234568',
  paid: false,
  payBy: '2099-02-05T12:00:00+07:00',
});
const shipped = sampleFirstOrder(SHIPPED);
const inEveryState = [
  unpaid,
  ...[WAITING_ACCEPTANCE, BEING_PREPARED, SHIPPED, DELIVERED, CANCELLED_BY_SELLER].map((state) =>
    sampleFirstOrder(state),
  ),
];

const statuses = (extended: boolean) => () => (
  <View style={{ gap: spaces.tds_global_space_16 }}>
    {inEveryState.map((order) => (
      <OrderStatusSection
        key={order.fulfillment?.miraklStatus ?? 'unpaid'}
        order={order}
        extended={extended}
      />
    ))}
  </View>
);

export const stories: Story[] = [
  {
    name: 'list',
    fullScreen: true,
    render: () => <OrderList orders={[unpaid, shipped]} onItemPress={ignore} onCategoryListPress={ignore} />,
  },
  { name: 'status', render: statuses(false) },
  { name: 'extended status', render: statuses(true) },
  {
    name: 'header',
    fullScreen: true,
    render: () => <OrderDetailsListHeader order={shipped} haveStockChanged />,
  },
  { name: 'unpaid header', fullScreen: true, render: () => <OrderDetailsListHeader order={unpaid} /> },
  {
    name: 'payment banners',
    render: () => (
      <View style={{ gap: spaces.tds_global_space_8 }}>
        <OrderPaymentStatusHeader status={OrderPaymentStatus.EXPIRED} />
        <OrderPaymentStatusHeader
          status={OrderPaymentStatus.SUCCESS}
          isCancelledBySeller
          sellerName="Krua Pro Supply"
        />
      </View>
    ),
  },
  {
    name: 'section and footer',
    fullScreen: true,
    render: () => (
      <ScrollView>
        <OrderDetailsListSection section={{ data: shipped.lineItems ?? [], order: shipped }} />
        <OrderDetailsListFooter
          order={shipped}
          shippingFee={0}
          onAddToBasketPress={ignore}
          onAddToFavouriteListPress={ignore}
        />
      </ScrollView>
    ),
  },
];
