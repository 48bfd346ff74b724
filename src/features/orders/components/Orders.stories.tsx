import { View } from 'react-native';
import { SHOPPING_RECENT_ORDERS_REVAMP_ENABLED } from '@/configuration/flags/flagKeys';
import type { Story } from '@/design/story';
import { spaces } from '@/design/tokens/spaces';
import { OrderListStatus } from '../constants';
import { SAMPLE_SLOT, sampleOrder } from '../sampleOrders';
import { OrderDetailsListHeaderV2 } from './details/OrderDetailsListHeaderV2';
import { OrderComplete } from './OrderComplete';
import { RecentOrdersList } from './recent/RecentOrdersList';
import { RecentOrdersListSkeleton } from './recent/skeletons';

const unpaid = sampleOrder({
  status: OrderListStatus.UNPAID,
  payment: { payBy: '2099-02-05T12:00:00+07:00' },
});
const row = {
  orderName: '#1234567',
  orderCreatedAt: SAMPLE_SLOT.from,
  status: OrderListStatus.SHIPPED,
  amountAfterDiscount: 1234.5,
  lineItems: Array.from({ length: 9 }, () => ({})),
};

function Recent() {
  return (
    <View style={{ gap: spaces.tds_global_space_16, paddingVertical: spaces.tds_global_space_16 }}>
      <RecentOrdersList data={[row, { ...row, status: OrderListStatus.DELIVERED }]} />
      <RecentOrdersListSkeleton />
    </View>
  );
}

export const stories: Story[] = [
  { name: 'placed', fullScreen: true, render: () => <OrderComplete /> },
  {
    name: 'second header, unpaid',
    fullScreen: true,
    render: () => <OrderDetailsListHeaderV2 order={unpaid} />,
  },
  {
    name: 'second header, being prepared',
    fullScreen: true,
    render: () => <OrderDetailsListHeaderV2 order={sampleOrder()} />,
  },
  { name: 'recent, full cards', fullScreen: true, render: Recent },
  {
    name: 'recent, compact cards',
    fullScreen: true,
    flags: [SHOPPING_RECENT_ORDERS_REVAMP_ENABLED],
    render: Recent,
  },
];
