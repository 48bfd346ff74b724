import { withUnchanged } from '@/core/withUnchanged';
import { BasketSections, OrderListStatus, PaymentStatus, RefundState } from '../constants';
import type { OrderDetailsRecord, OrderState, OrderSummary, OrderSummaryLine } from '../types';
import { isOrderOf, progressOf } from './facts';
import { isOrderCombined } from './rows';
import { isPaid, isPaymentResultKnown } from './stage';

type Tabs = OrderState['tabs'];

const REFUND_STATES: Partial<Record<BasketSections, RefundState>> = {
  [BasketSections.REFUNDED]: RefundState.REFUNDED,
  [BasketSections.REFUND_IN_PROGRESS]: RefundState.WAITING_REFUND_PAYMENT,
};

/**
 * Returns the status of the tab in which an order is listed. Orders that were refused at the door are in the tab for cancelled
 * orders.
 */
const listedUnder = (status?: string | null) =>
  status?.toLowerCase() === 'pod_full_rejected_at_doorstep' ? OrderListStatus.CANCELLED : status;

function lineAfter(line: OrderSummaryLine, { lineItemsV2 }: OrderDetailsRecord): OrderSummaryLine {
  const now = lineItemsV2?.find(({ productDetails }) => productDetails?.title === line.name);
  const state = now?.status && REFUND_STATES[now.status];
  if (!state) return line;
  return { ...line, refunds: [{ state, quantity: now.quantity, amount: now.price }] };
}

const paymentStatusOf = (order: OrderDetailsRecord) =>
  isPaid(order) ? PaymentStatus.PAID : PaymentStatus.UNPAID;

function rowAfter(row: OrderSummary, order: OrderDetailsRecord): OrderSummary {
  const { ready_for_pickup_date, picked_up_by_customer_date, delivered_date } = progressOf(order);
  return {
    ...row,
    status: order.status ?? row.status,
    isFeedbackSubmitted: order.isFeedbackSubmitted ?? row.isFeedbackSubmitted,
    allowFeedbackSubmit: order.allowFeedbackSubmit ?? row.allowFeedbackSubmit,
    // A row for the orders of several sellers keeps its delivery slot, because `order` has only the slot of the first seller.
    deliverySlot: (!isOrderCombined(row.orderNumber) && order.deliverySlot) || row.deliverySlot,
    deliveredOnTimestamp: row.deliveredOnTimestamp ?? delivered_date ?? picked_up_by_customer_date,
    readyForPickup: Boolean(ready_for_pickup_date),
    pickedUp: Boolean(picked_up_by_customer_date),
    paymentStatus: isPaymentResultKnown(order) ? paymentStatusOf(order) : row.paymentStatus,
    paymentChannel: order.payment?.paymentChannel ?? row.paymentChannel,
    lineItems: row.lineItems?.map((line) => lineAfter(line, order)),
  };
}

/**
 * Updates the rows of a loaded order in all stored lists. Removes the row from a tab that no longer matches the order's status.
 */
export function writeBack(tabs: Tabs, order: OrderDetailsRecord): Tabs {
  const held = Object.values(tabs.lists).flatMap((list) => list?.orders ?? []);
  const before = listedUnder(held.find((row) => isOrderOf(row, order))?.status);
  const now = listedUnder(order.status) || before;

  const lists = Object.entries(tabs.lists).map(([status, list]) => {
    const belongs = status === OrderListStatus.ALL || status === now;
    const orders = list?.orders?.flatMap((row) => {
      if (!isOrderOf(row, order)) return row;
      return belongs ? withUnchanged([rowAfter(row, order)], [row], () => order.orderName) : [];
    });
    return [status, { ...list, ...(orders && { orders }) }];
  });
  const moved = before && before !== now;
  return {
    lists: Object.fromEntries(lists),
    totalAmounts: tabs.totalAmounts.map(({ status, amount }) => ({
      status,
      amount: amount + (moved ? Number(status === now) - Number(status === before) : 0),
    })),
  };
}
