import { MiraklStatus, OrderListStatus } from '../constants';
import type { OrderDetailsRecord } from '../types';
import { is3POrder, isPayOnDelivery } from './facts';

const CANCELLATION_WINDOW_MINUTES = 30;

/** Counts whole minutes. */
export const isInCancellationWindow = (orderCreatedAt?: string) =>
  Math.trunc((Date.now() - Date.parse(orderCreatedAt ?? '')) / 60_000) <= CANCELLATION_WINDOW_MINUTES;

/** Names what is cancelled: a purchase has an order for each seller. */
export const shareOf = ({ miraklOrderNumber, orderName = '' }: OrderDetailsRecord) =>
  miraklOrderNumber ?? orderName;

/** An order that is paid at the door is never waiting for its money. */
export const isAwaitingPayment = (order: OrderDetailsRecord) =>
  order.status === OrderListStatus.UNPAID && !isPayOnDelivery(order);

/** Whether its state allows it, whatever its age. */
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
