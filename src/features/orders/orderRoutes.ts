import { getCurrentRoute } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { OrderListStatus } from './constants';
import type { OrderDetailsParams } from './types';

/** Whether the customer is still on the details screen of this order. They may have left it while a request was running. */
export function isDetailsOnShow(orderName: string) {
  const { name, params } = getCurrentRoute() ?? {};
  // Both routes show the same screen.
  const isDetails = name === Routes.OrderDetails || name === Routes.ShipmentDetails;
  return isDetails && (params as OrderDetailsParams | undefined)?.orderName === orderName;
}

export const detailsRouteOf = (status?: string) =>
  status === OrderListStatus.UNPAID ? Routes.OrderDetails : Routes.ShipmentDetails;

export const STATUS_TABS = [
  { name: Routes.OrderListAll, status: OrderListStatus.ALL, title: 'order.label.all', hasBadge: false },
  {
    name: Routes.OrderListUnpaid,
    status: OrderListStatus.UNPAID,
    title: 'order.label.unpaid',
    hasBadge: true,
  },
  {
    name: Routes.OrderListBeingPrepared,
    status: OrderListStatus.BEING_PREPARED,
    title: 'order.label.beingPrepared',
    hasBadge: true,
  },
  {
    name: Routes.OrderListShipped,
    status: OrderListStatus.SHIPPED,
    title: 'order.label.shipped',
    hasBadge: true,
  },
  {
    name: Routes.OrderListDelivered,
    status: OrderListStatus.DELIVERED,
    title: 'order.label.delivered',
    hasBadge: false,
  },
  {
    name: Routes.OrderListCancelled,
    status: OrderListStatus.CANCELLED,
    title: 'order.label.cancelled',
    hasBadge: false,
  },
] as const;
