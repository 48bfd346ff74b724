import { BasketSections, RefundState, RefundStatus } from '../constants';
import type { OrderDetailsRecord, OrderSummary, OrderSummaryLine } from '../types';
import { isFullRejectedAtDoorStep, isPayOnDelivery, progressOf } from './facts';

type Lines = readonly OrderSummaryLine[] | undefined;

/** Returns an object with the refunds of each order line. Its keys are the names of the lines. */
export const getOrderRefunds = ({ lineItems }: OrderSummary) =>
  Object.fromEntries(
    (lineItems ?? []).flatMap(({ name = '', refunds, voucherAmount }) =>
      refunds?.length ? [[name, refunds.map((refund) => ({ ...refund, voucherAmount }))] as const] : [],
    ),
  );

export const getOrderIsRefunding = (lines?: Lines) =>
  (lines ?? []).some(({ refunds }) => refunds?.some(({ state }) => state && state !== RefundState.REFUNDED));

/** Whether all lines are refunded. Also true if the order has no lines. */
export const getOrderIsRefunded = (lines: Lines) =>
  (lines ?? []).every(
    ({ refunds }) => refunds?.length && refunds.every(({ state }) => state === RefundState.REFUNDED),
  );

/** Returns whether the refunds of an order are in progress or completed, or undefined if the order has no refunds. */
export function refundProgressOf({ lineItems }: OrderSummary) {
  if (lineItems?.length && getOrderIsRefunded(lineItems)) return 'completed';
  return getOrderIsRefunding(lineItems) ? 'inProgress' : undefined;
}

export function statusWithRefunds(lines: Lines, status?: string) {
  if (getOrderIsRefunded(lines)) return RefundState.REFUNDED;
  return getOrderIsRefunding(lines) ? RefundState.WAITING_REFUND_PAYMENT : status;
}

export function getRefundStatus(refundRecords?: OrderDetailsRecord['refundRecords']) {
  const statuses = (refundRecords?.records ?? []).map(({ status }) => status);
  return {
    refundInProgress: statuses.includes(BasketSections.REFUND_IN_PROGRESS),
    refundCompleted: statuses.length > 0 && statuses.every((status) => status === BasketSections.REFUNDED),
  };
}

export function _getRefundStatus(order: OrderDetailsRecord) {
  const { refundInProgress, refundCompleted } = getRefundStatus(order.refundRecords);
  if (refundInProgress) return RefundStatus.refundInProgress;
  if (refundCompleted) return RefundStatus.refundCompleted;
  if (!progressOf(order).is_rejected_at_doorstep) return RefundStatus.refundUnderReview;
  return isFullRejectedAtDoorStep(order)
    ? RefundStatus.rejectedAtDoorStepFull
    : RefundStatus.rejectedAtDoorStep;
}

export const refundsWith = ({ refundRecords }: OrderDetailsRecord, status: BasketSections) =>
  (refundRecords?.records ?? []).filter((record) => record.status === status);

/**
 * Returns the sum of the refunds in progress or, if there are none, of the finished ones, with two decimals. Returns a dash if
 * the amounts are missing.
 */
export function _getRefundAmount(order: OrderDetailsRecord) {
  const sumOf = (status: BasketSections) =>
    refundsWith(order, status).reduce((sum, { amount }) => sum + (amount ?? 0), 0);
  const sum = sumOf(BasketSections.REFUND_IN_PROGRESS) || sumOf(BasketSections.REFUNDED);
  return !sum && order.refundRecords?.records?.some(({ amount }) => amount == null) ? '-' : sum.toFixed(2);
}

/** Whether the order was paid in advance and then refunded, reduced or cancelled. */
export function isOwedARefund(order: OrderDetailsRecord) {
  const { is_order_adjusted_during_pick_pack: isAdjusted, full_cancelled_date } = progressOf(order);
  const isReduced = order.refundedPrice || order.refundingPrice || isAdjusted || full_cancelled_date;
  return Boolean(!isPayOnDelivery(order) && order.payment?.paid && isReduced);
}
