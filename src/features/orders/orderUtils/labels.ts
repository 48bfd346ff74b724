// In a component, pass the `language` of `useLanguage()` to the functions of this file. Otherwise the React compiler caches
// their texts, and the texts stay in the old language after a switch.
import { ownValue } from '@/core/ownValue';
import { colors } from '@/design/tokens/colors';
import { currentLanguage, type TextKey, translator } from '@/localisation/translator';
import { OrderListStatus, OrderPaymentType, RefundState } from '../constants';
import type { OrderSummary } from '../types';

const UNDER_WAY = colors.tds_global_color_yellow_50;
const DONE = colors.tds_global_color_green_30;

const STATUS_LOOKS = {
  [OrderListStatus.UNPAID]: ['order.label.unpaid', UNDER_WAY],
  [OrderListStatus.BEING_PREPARED]: ['order.label.beingPrepared', UNDER_WAY],
  [OrderListStatus.SHIPPED]: ['order.label.shipped', UNDER_WAY],
  [OrderListStatus.DELIVERED]: ['order.label.delivered', DONE],
  [OrderListStatus.CANCELLED]: ['order.label.cancelled', colors.tds_global_color_red_100],
  [OrderListStatus.CLOSED]: ['order.label.closed', DONE],
  [RefundState.REFUNDED]: ['order.label.refunded', DONE],
  [RefundState.WAITING_REFUND_PAYMENT]: ['order.label.refundInProgress', UNDER_WAY],
} as const;

const CHANNEL_LABELS: Record<OrderPaymentType, TextKey> = {
  [OrderPaymentType.Credit_Debit_Card]: 'order.paymentMethod.card',
  [OrderPaymentType.Bank_Transfer]: 'order.paymentMethod.bankTransfer',
  [OrderPaymentType.Manual]: 'order.paymentMethod.manual',
  [OrderPaymentType.True_Money_Wallet]: 'order.paymentMethod.trueMoneyWallet',
  [OrderPaymentType.Unassigned]: 'order.paymentMethod.unassigned',
  [OrderPaymentType.POD]: 'order.paymentMethod.pod',
  [OrderPaymentType.QR_CODE]: 'order.paymentMethod.qrCode',
};

const lookOf = (status?: string) =>
  ownValue(
    STATUS_LOOKS,
    status?.toLowerCase() === 'pod_full_rejected_at_doorstep' ? OrderListStatus.CANCELLED : status,
  );

/** `status` is an `OrderListStatus` or a `RefundState`. */
export function getOrderStatusV2Label(status?: string, language = currentLanguage()) {
  const look = lookOf(status);
  return look ? translator.t(look[0], { lng: language }) : '';
}

export const getOrderStatusV2LabelColor = (status?: string) => lookOf(status)?.[1];

export function getStorePickupLabel(
  order: OrderSummary | undefined,
  fallback: string,
  language = currentLanguage(),
) {
  if (order?.pickedUp) return translator.t('orderTimelineStatus.label.pickedUp', { lng: language });
  if (order?.readyForPickup)
    return translator.t('orderTimelineStatus.label.readyForPickup', { lng: language });
  return fallback;
}

export function getPaymentChannelLabel(channel?: string, language = currentLanguage()) {
  const key = ownValue(CHANNEL_LABELS, channel);
  const label = key ? translator.t(key, { lng: language }) : (channel ?? '');
  return channel === OrderPaymentType.QR_CODE ? label : label.toLowerCase();
}
