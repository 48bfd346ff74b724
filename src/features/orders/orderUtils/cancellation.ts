import { MiraklStatus, OrderListStatus } from '../constants';
import type { OrderDetailsRecord } from '../types';
import { is3POrder, isPayOnDelivery } from './facts';

const CANCELLATION_WINDOW_MINUTES = 30;

/** Only whole minutes count: after 30 minutes and 59 seconds, the order can still be cancelled. */
export const isInCancellationWindow = (orderCreatedAt?: string) =>
  Math.trunc((Date.now() - Date.parse(orderCreatedAt ?? '')) / 60_000) <= CANCELLATION_WINDOW_MINUTES;

/**
 * Returns the number of the order or, if there is none yet, its name. All orders of a purchase have the same name, so the name
 * alone is not unique.
 */
export const sellerOrderNumberOf = ({ miraklOrderNumber, orderName = '' }: OrderDetailsRecord) =>
  miraklOrderNumber ?? orderName;

/** Whether the order must still be paid. Always false for pay on delivery. */
export const isAwaitingPayment = (order: OrderDetailsRecord) =>
  order.status === OrderListStatus.UNPAID && !isPayOnDelivery(order);

/** Whether the order's status allows a cancellation. The age of the order is not checked here. */
export function isCancellable(order: OrderDetailsRecord, acceptsPreAuth?: boolean) {
  const { status, payment } = order;
  if (status === OrderListStatus.CANCELLED) return false;
  if (is3POrder(order)) {
    const awaitsSeller =
      status === OrderListStatus.BEING_PREPARED && order.miraklOrderState === MiraklStatus.WAITING_ACCEPTANCE;
    return status === OrderListStatus.UNPAID || Boolean(payment?.paid && awaitsSeller);
  }
  const isSettled = payment?.paid || isPayOnDelivery(order) || (acceptsPreAuth && payment?.is_cc_pre_auth);
  return isAwaitingPayment(order) || Boolean(isSettled && order.isAllowed1POrderCancellation);
}
