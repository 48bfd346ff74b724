import { OrderListStatus } from '../constants';
import type { OrderDetailsRecord } from '../types';
import { isPayOnDelivery, progressOf } from './facts';
import { isPaid, isPaymentResultKnown, type Stage, stageOf } from './stage';

/**
 * For each step of the timeline, the field that has its date. The names of the steps are also the names of their texts in
 * "orderTimelineStatus.label".
 */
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

/** The last step that is reached in each stage. In stages that are not listed here, all steps of the timeline are reached. */
const REACHED: Partial<Record<Stage, Step>> = {
  placed: 'orderPlaced',
  paid: 'paymentConfirmed',
  preparing: 'preparing',
  packed: 'packingCompleted',
  readyForPickup: 'readyForPickup',
  onTheWay: 'outForDelivery',
};

function stepsOf(order: OrderDetailsRecord, stage: Stage) {
  const isPaidInAdvance = order.payment?.paid && !isPayOnDelivery(order);
  if (stage === 'refusedAtTheDoor') return getPODRejectedAtDoorStep();
  if (stage === 'neverPaid') return getUnsuccessfulCancelStatus();
  if (stage === 'cancelledByCustomer')
    return order.payment?.paid ? getRefundOrderStatus() : getOrderCancelledByBuyerStatus();
  if (stage === 'cancelled') return isPaidInAdvance ? getRefundOrderStatus() : getPODFullCancelStatus();
  if (isPayOnDelivery(order)) return getPODOrderStatus();
  const { is_store_pickup, payment_confirmed_date } = progressOf(order);
  const steps = is_store_pickup ? getStorePickupOrderStatus() : getPrepaidOrderStatus();
  const isPaymentShown =
    order.status === OrderListStatus.UNPAID || payment_confirmed_date || isPaymentResultKnown(order);
  return isPaymentShown ? steps : steps.filter((step) => step !== 'paymentConfirmed');
}

function lastReached(order: OrderDetailsRecord, stage: Stage, steps: readonly Step[]) {
  const isOwed = isPayOnDelivery(order) && order.isPemraOmniOrder && !order.payment?.paid;
  if (stage === 'arrived' && isOwed) return 'outForDelivery';
  // The timeline of a pickup order has no "packed" step, so it stays at `preparing` until the order is ready.
  const last = REACHED[stage];
  return last && !steps.includes(last) ? 'preparing' : last;
}

/**
 * Returns the steps of the timeline. `active` is the number of steps up to the current one. These steps are reached, except the
 * payment step of an unpaid order.
 */
export function timelineOf(order: OrderDetailsRecord) {
  const progress = progressOf(order);
  const stage = stageOf(order);
  const steps = stepsOf(order, stage);
  const last = lastReached(order, stage, steps);
  const labelOf = (step: Step) =>
    step === 'packingCompleted' && progress.is_order_adjusted_during_pick_pack
      ? 'packingCompletedWithAdjustment'
      : step;
  const dateOf = (step: Step) =>
    progress[DATED_BY[step]] ??
    // The service sends no date for the cancellation of an unpaid order, so the date of the order is shown.
    (step === 'orderCancelled' && stage === 'cancelledByCustomer' ? progress.order_placed_date : undefined);

  const active = last ? steps.indexOf(last) + 1 : steps.length;

  return {
    active,
    items: steps.map((step, place) => ({
      step,
      isReached: place < active && (step !== 'paymentConfirmed' || isPaid(order) || Boolean(dateOf(step))),
      label: `orderTimelineStatus.label.${labelOf(step)}` as const,
      date: dateOf(step) ?? '',
    })),
  };
}
