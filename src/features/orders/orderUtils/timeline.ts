import { OrderListStatus, OrderPaymentStatus } from '../constants';
import type { FulfilmentProgress, OrderDetailsRecord } from '../types';
import {
  getOrderPaymentStatusV2,
  hasArrived,
  isFullRejectedAtDoorStep,
  isPayOnDelivery,
  progressOf,
} from './facts';

/** The steps, named as their texts under "orderTimelineStatus.label", and the field that dates each. */
const DATED_BY = {
  orderPlaced: 'order_placed_date',
  paymentConfirmed: 'payment_confirmed_date',
  preparing: 'preparing_date',
  packingCompleted: 'packing_completed_date',
  outForDelivery: 'out_for_delivery_date',
  delivered: 'delivered_date',
  paidAndDelivered: 'delivered_date',
  readyForPickup: 'ready_for_pickup_date',
  pickedUp: 'picked_up_by_customer_date',
  cancelledAtDelivery: 'full_rejected_at_doorstep_date',
  orderCancelled: 'full_cancelled_date',
  unsuccessfulPayment: 'unsuccessful_payment_date',
} as const;

type Step = keyof typeof DATED_BY;

const TO_THE_DOOR = ['preparing', 'packingCompleted', 'outForDelivery'] as const;
const PAID = ['orderPlaced', 'paymentConfirmed'] as const;

export const getPrepaidOrderStatus = (): Step[] => [...PAID, ...TO_THE_DOOR, 'delivered'];
export const getPODOrderStatus = (): Step[] => ['orderPlaced', ...TO_THE_DOOR, 'paidAndDelivered'];
export const getPODRejectedAtDoorStep = (): Step[] => ['orderPlaced', ...TO_THE_DOOR, 'cancelledAtDelivery'];
export const getStorePickupOrderStatus = (): Step[] => [...PAID, 'preparing', 'readyForPickup', 'pickedUp'];
export const getRefundOrderStatus = (): Step[] => [...PAID, 'preparing', 'orderCancelled'];
export const getUnsuccessfulCancelStatus = (): Step[] => ['unsuccessfulPayment'];
export const getPODFullCancelStatus = (): Step[] => ['orderCancelled'];
export const getOrderCancelledByBuyerStatus = getPODFullCancelStatus;

/** `active` steps are reached, counted from the top. Without `last`, all are. */
function _formatTimelineItems(steps: Step[], progress: FulfilmentProgress, last?: Step) {
  const isAdjusted = (step: Step) =>
    step === 'packingCompleted' && progress.is_order_adjusted_during_pick_pack;
  return {
    active: last ? Math.max(steps.indexOf(last), 0) + 1 : steps.length,
    items: steps.map((step) => ({
      step,
      label:
        `orderTimelineStatus.label.${isAdjusted(step) ? 'packingCompletedWithAdjustment' : step}` as const,
      date: progress[DATED_BY[step]] ?? '',
    })),
  };
}

function lastDeliveryStep(status: string | undefined, progress: FulfilmentProgress): Step {
  if (progress.out_for_delivery_date) return 'outForDelivery';
  if (status === OrderListStatus.SHIPPED || progress.packing_completed_date) return 'packingCompleted';
  if (progress.preparing_date) return 'preparing';
  return progress.payment_confirmed_date ? 'paymentConfirmed' : 'orderPlaced';
}

function _getPODTimelineStatus(
  { status, isPemraOmniOrder, payment }: OrderDetailsRecord,
  progress: FulfilmentProgress,
) {
  const onArrival = isPemraOmniOrder && !payment?.paid ? 'outForDelivery' : 'paidAndDelivered';
  const last = hasArrived(status) ? onArrival : lastDeliveryStep(status, progress);
  return _formatTimelineItems(getPODOrderStatus(), progress, last);
}

function _getStorePickupTimelineStatus({ status }: OrderDetailsRecord, progress: FulfilmentProgress) {
  function last(): Step {
    if (progress.picked_up_by_customer_date || hasArrived(status)) return 'pickedUp';
    if (progress.ready_for_pickup_date) return 'readyForPickup';
    if (progress.preparing_date || progress.packing_completed_date) return 'preparing';
    return progress.payment_confirmed_date ? 'paymentConfirmed' : 'orderPlaced';
  }
  return _formatTimelineItems(getStorePickupOrderStatus(), progress, last());
}

function _getPrepaidTimelineStatus({ status, payment }: OrderDetailsRecord, progress: FulfilmentProgress) {
  const isExpired =
    getOrderPaymentStatusV2(payment?.paid, false, payment?.payBy, false, payment?.hold) ===
    OrderPaymentStatus.EXPIRED;
  const last = hasArrived(status) ? 'delivered' : lastDeliveryStep(status, progress);
  return _formatTimelineItems(getPrepaidOrderStatus(), progress, isExpired ? 'orderPlaced' : last);
}

function endedTimeline(order: OrderDetailsRecord, progress: FulfilmentProgress) {
  const { paid, is_cc_pre_auth } = order.payment ?? {};
  const isCancelled = order.status === OrderListStatus.CANCELLED;
  const placed = progress.order_placed_date;

  if (isFullRejectedAtDoorStep(order)) return _formatTimelineItems(getPODRejectedAtDoorStep(), progress);
  if (order.isCancelledByCustomer) {
    const steps = paid ? getRefundOrderStatus() : getOrderCancelledByBuyerStatus();
    return _formatTimelineItems(steps, {
      ...progress,
      full_cancelled_date: (paid && progress.full_cancelled_date) || placed,
    });
  }
  if (isPayOnDelivery(order)) return isCancelled && _formatTimelineItems(getPODFullCancelStatus(), progress);
  if (paid)
    return (
      (isCancelled || progress.full_cancelled_date) && _formatTimelineItems(getRefundOrderStatus(), progress)
    );
  return (
    isCancelled &&
    _formatTimelineItems(is_cc_pre_auth ? getPODFullCancelStatus() : getUnsuccessfulCancelStatus(), progress)
  );
}

export function timelineOf(order: OrderDetailsRecord) {
  const progress = progressOf(order);
  const ended = endedTimeline(order, progress);
  if (ended) return ended;
  if (isPayOnDelivery(order)) return _getPODTimelineStatus(order, progress);
  return (progress.is_store_pickup ? _getStorePickupTimelineStatus : _getPrepaidTimelineStatus)(
    order,
    progress,
  );
}
