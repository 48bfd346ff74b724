import { BasketSections, OrderListStatus, OrderPaymentStatus, POD } from '../constants';
import type { FulfilmentProgress, OrderDetailsRecord } from '../types';

type Amount = number | null | undefined;

export const progressOf = (order?: Pick<OrderDetailsRecord, 'metadata'>): FulfilmentProgress =>
  order?.metadata?.one_p_fulfillment_updates ?? {};

/**
 * Whether a list row or the parameters of a route belong to this order. The number is compared too, because all orders of a
 * purchase have the same name. An order without a number is compared by its name only.
 */
export const isOrderOf = (
  { orderName, orderNumber }: { orderName?: string; orderNumber?: string },
  order?: OrderDetailsRecord,
) => order?.orderName === orderName && (!order?.miraklOrderNumber || order.miraklOrderNumber === orderNumber);

export const isPayOnDelivery = ({ payment }: OrderDetailsRecord) => payment?.paymentChannel === POD;

export const hasArrived = (status?: string) =>
  status === OrderListStatus.DELIVERED || status === OrderListStatus.CLOSED;

/** Whether the order is delivered or cancelled, so that nothing more will arrive. */
export const isOver = (status?: string) => hasArrived(status) || status === OrderListStatus.CANCELLED;

export const isFullRejectedAtDoorStep = (order?: OrderDetailsRecord) =>
  Boolean(
    progressOf(order).is_rejected_at_doorstep &&
      order?.lineItemsV2?.every(({ status }) => status === BasketSections.CANCELED),
  );

/** Whether all products of the order are from outside sellers. */
export const is3POrder = (order?: OrderDetailsRecord) =>
  order?.lineItems?.every(({ productDetails }) => {
    const seller = productDetails?.sellerDetails;
    return seller?.fulfilledByPlatform === null && Boolean(seller.marketplaceType);
  }) ?? false;

/**
 * Returns the total, rounded to satang (hundredths of a baht), because the payment service receives this amount. Undefined if
 * the price of the goods is unknown.
 */
export const getOrderTotal = (
  subtotal?: Amount,
  voucher?: Amount,
  discount?: Amount,
  shippingFee?: Amount,
) =>
  typeof subtotal === 'number'
    ? Math.round((subtotal - (voucher ?? 0) - (discount ?? 0) + (shippingFee ?? 0)) * 100) / 100
    : undefined;

export const getOrderV2Total = (afterDiscount?: Amount, voucher?: Amount, shippingFee?: Amount) =>
  getOrderTotal(afterDiscount, voucher, 0, shippingFee);

export const totalOfOrder = ({ subtotal, voucher, discount, shippingFee }: OrderDetailsRecord) =>
  getOrderTotal(subtotal, voucher?.amount, discount, shippingFee);

export function getOrderPaymentStatusV2(
  isPaid?: boolean,
  isCancelled?: boolean,
  payBy?: string,
  isPod?: boolean,
  isOnHold?: boolean,
) {
  if (isOnHold) return OrderPaymentStatus.ON_HOLD;
  if (isPaid) return OrderPaymentStatus.SUCCESS;
  // If the order is cancelled or has no valid `payBy` date, `timeLeft` is NaN, so both comparisons below are false.
  const timeLeft = isCancelled ? Number.NaN : Date.parse(payBy ?? '') - Date.now();
  if (timeLeft > 0) return OrderPaymentStatus.PENDING;
  if (isPod) return OrderPaymentStatus.UNPAID;
  return timeLeft <= 0 ? OrderPaymentStatus.EXPIRED : OrderPaymentStatus.NOT_SUCCESSFUL;
}

export const placedOnDateOf = (order: OrderDetailsRecord) =>
  order.orderCreatedAt || progressOf(order).order_placed_date;
