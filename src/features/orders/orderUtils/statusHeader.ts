import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { currentLanguage, type Locale, type TextKey, translator } from '@/localisation/translator';
import { CANCELLED_BY_SELLER, OrderListStatus } from '../constants';
import type { OrderDetailsRecord } from '../types';
import { hasArrived, isFullRejectedAtDoorStep, isPayOnDelivery, progressOf } from './facts';
import { getRefundStatus } from './refunds';

type Look = readonly [title: TextKey, backgroundColor: string, picture: keyof typeof imageAssets];

const LOOKS = {
  paymentPending: [
    'orderStatusHeader.label.paymentPending',
    colors.tds_global_color_pink_50,
    'paymentPending',
  ],
  refundPending: [
    'orderStatusHeader.label.refundPending',
    colors.tds_global_color_yellow_60,
    'refundPending',
  ],
  unsuccessfulPayment: [
    'orderStatusHeader.label.unsuccessfulPayment',
    colors.tds_global_color_pink_40,
    'paymentUnsuccessful',
  ],
  refundCompleted: [
    'orderStatusHeader.label.refundCompleted',
    colors.tds_global_color_green_60,
    'refundCompleted',
  ],
  cancelledByBuyer: [
    'orderStatusHeader.label.cancelledByBuyer',
    colors.tds_global_color_yellow_20,
    'cancelledBySeller',
  ],
  cancelledByCustomer: [
    'order.message.cancelledByCustomer',
    colors.tds_global_color_red_50,
    'cancelledByBuyer',
  ],
  cancelledBySeller: [
    'orderStatusHeader.label.cancelledBySeller',
    colors.tds_global_color_yellow_20,
    'cancelledBySeller',
  ],
  podOrderPlaced: [
    'orderStatusHeader.label.podOrderPlaced',
    colors.tds_global_color_green_50,
    'paymentConfirmed',
  ],
  orderPlaced: [
    'orderStatusHeader.label.orderPlaced',
    colors.tds_global_color_yellow_10,
    'orderPlacedPending',
  ],
  paymentConfirmed: [
    'orderStatusHeader.label.paymentConfirmed',
    colors.tds_global_color_green_50,
    'paymentConfirmed',
  ],
  preparing: ['orderStatusHeader.label.preparing', colors.tds_global_color_purple_10, 'preparing'],
  packingCompleted: [
    'orderStatusHeader.label.packingCompleted',
    colors.tds_global_color_yellow_2,
    'packingCompleted',
  ],
  packingCompletedWithAdjustment: [
    'orderStatusHeader.label.packingCompletedWithAdjustment',
    colors.tds_global_color_blue_40,
    'packingWithAdjustment',
  ],
  outForDelivery: [
    'orderStatusHeader.label.outForDelivery',
    colors.tds_global_color_pink_10,
    'outForDelivery',
  ],
  delivered: ['orderStatusHeader.label.delivered', colors.tds_global_color_yellow_15, 'paidAndDelivered'],
  readyForPickup: [
    'orderStatusHeader.label.readyForPickup',
    colors.tds_global_color_orange_50,
    'packingCompleted',
  ],
  pickedUp: ['orderStatusHeader.label.pickedup', colors.tds_global_color_green_80, 'pickedup'],
  paidAndDelivered: [
    'orderStatusHeader.label.paidAndDelivered',
    colors.tds_global_color_yellow_15,
    'paidAndDelivered',
  ],
  podFullCancel: [
    'orderStatusHeader.label.podFullCancel',
    colors.tds_global_color_yellow_20,
    'cancelledBySeller',
  ],
  rejectedAtDoorStep: [
    'orderStatusHeader.label.rejectedAtDoorStep',
    colors.tds_global_color_yellow_20,
    'cancelledBySeller',
  ],
} satisfies Record<string, Look>;

type Option = keyof typeof LOOKS;

function endedOption(order: OrderDetailsRecord): Option | undefined {
  const { full_cancelled_date, is_returned_after_paid } = progressOf(order);
  const isCancelled = order.status === OrderListStatus.CANCELLED;
  if (isFullRejectedAtDoorStep(order)) return 'rejectedAtDoorStep';
  if (order.isCancelledByCustomer) return 'cancelledByBuyer';
  if (full_cancelled_date || is_returned_after_paid) {
    const { refundInProgress, refundCompleted } = getRefundStatus(order.refundRecords);
    if (refundInProgress) return 'refundPending';
    if (refundCompleted) return 'refundCompleted';
    return is_returned_after_paid ? 'delivered' : 'cancelledBySeller';
  }
  if (isCancelled && isPayOnDelivery(order)) return 'podFullCancel';
  if (isCancelled && !order.payment?.paid) return 'unsuccessfulPayment';
  if (order.statusDetails?.status === CANCELLED_BY_SELLER) return 'cancelledBySeller';
  if (isCancelled) return 'cancelledByCustomer';
}

function fulfilmentOption(order: OrderDetailsRecord): Option | undefined {
  const progress = progressOf(order);
  if (hasArrived(order.status)) return 'delivered';
  if (progress.out_for_delivery_date) return 'outForDelivery';
  if (order.status === OrderListStatus.SHIPPED || progress.packing_completed_date)
    return progress.is_order_adjusted_during_pick_pack
      ? 'packingCompletedWithAdjustment'
      : 'packingCompleted';
  if (progress.preparing_date) return 'preparing';
}

function runningOption(order: OrderDetailsRecord): Option {
  const progress = progressOf(order);
  const { paid, hold } = order.payment ?? {};
  const stage = fulfilmentOption(order);
  if (isPayOnDelivery(order)) {
    if (stage === 'delivered' && (paid || !order.isPemraOmniOrder)) return 'paidAndDelivered';
    return stage ?? 'podOrderPlaced';
  }
  if (progress.is_store_pickup && progress.picked_up_by_customer_date) return 'pickedUp';
  if (progress.is_store_pickup && progress.ready_for_pickup_date) return 'readyForPickup';
  // Money that is reserved on the card is not awaited.
  if (!paid && !hold) return 'orderPlaced';
  if (order.status === OrderListStatus.UNPAID) return 'paymentPending';
  return stage ?? (progress.payment_confirmed_date ? 'paymentConfirmed' : 'orderPlaced');
}

export const statusOptionNameOf = (order: OrderDetailsRecord) => endedOption(order) ?? runningOption(order);

const toOption = ([title, backgroundColor, picture]: Look, language: Locale) => ({
  title: translator.t(title, { lng: language }),
  backgroundColor,
  backgroundImage: imageAssets[picture],
});

/** @public */
export const getOrderStatusOptions = (language = currentLanguage()) =>
  Object.fromEntries(Object.entries(LOOKS).map(([name, look]) => [name, toOption(look, language)])) as Record<
    Option,
    ReturnType<typeof toOption>
  >;

export const getOrderStatusOption = (order: OrderDetailsRecord, language = currentLanguage()) =>
  toOption(LOOKS[statusOptionNameOf(order)], language);
