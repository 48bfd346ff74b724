// Unused. Instead, `features/orders/orderUtils` reads orders in their current format.
import { isDropshipProduct } from '@/clients/library/product/productStatusRules';
import { MiraklDisplayStatus, OrderListStatus } from '@/features/orders/constants';
import { dateWriter } from '@/features/orders/orderUtils/dates';
import { getOrderPaymentStatusV2 } from '@/features/orders/orderUtils/facts';
import { getOrderStatusV2Label } from '@/features/orders/orderUtils/labels';
import { MarketplaceShopType } from '@/features/product/types';
import { getAppBrandName } from '@/localisation/locale';
import { currentLanguage } from '@/localisation/translator';
import { OrderOverviewDisplayStatus } from './constants';
import { type FirstOrder, type Fulfilment, OverallOrderStatus, ShipmentType } from './records';

/**
 * Prefers the displayed fulfilment and otherwise accepts a list of exactly one. With two or more
 * there is no single answer, so the result is undefined, as it is for an empty list.
 */
export const fulfilmentOf = ({ fulfillment, fulfillments }: FirstOrder) =>
  fulfillment ?? (fulfillments?.length === 1 ? fulfillments[0] : undefined);

/**
 * Either sign is enough: the shipment type itself, or the product rule applied to the fulfilment
 * as if it were seller details.
 */
export function isDropshipOrderShipmentType(order: FirstOrder) {
  const fulfilment = fulfilmentOf(order);
  return (
    fulfilment?.shipmentType === ShipmentType.DROPSHIP || isDropshipProduct({ sellerDetails: fulfilment })
  );
}

/**
 * Turns the order's status and its fulfilment's status into flags that may overlap;
 * `getOrderStatus` ranks them. The fulfilment status is read from `fulfillment` alone, whereas the
 * dropship check also accepts a sole entry of `fulfillments`. An overall DELIVERED does not count
 * for a dropship order, which has to wait for its fulfilment to say so.
 */
export function getOrderStatusDetailedState(order: FirstOrder) {
  const overall = order.overallOrderStatus;
  const state = order.fulfillment?.miraklStatus;
  const isCancelledBySeller = state === MiraklDisplayStatus.CANCELLED_BY_SELLER;
  return {
    isDelivered:
      state === MiraklDisplayStatus.DELIVERED ||
      (overall === OverallOrderStatus.DELIVERED && !isDropshipOrderShipmentType(order)),
    isCancelled:
      isCancelledBySeller ||
      state === MiraklDisplayStatus.CANCELLED_BY_BUYER ||
      overall === OverallOrderStatus.CANCELLED,
    isCancelledBySeller,
    isPaid: Boolean(order.paid) || overall === OverallOrderStatus.PAID,
    isShipped: state === MiraklDisplayStatus.SHIPPED,
    isWaitingAcceptance: state === MiraklDisplayStatus.WAITING_ACCEPTANCE,
    isBeingPrepared: state === MiraklDisplayStatus.BEING_PREPARED,
  };
}

/**
 * Reduces the flags to one status, and the first match wins. An unpaid order stays UNPAID even if
 * it is delivered, unless it is cancelled. SHIPPED and DELIVERED rank above CANCELLED. A paid
 * order with overall FULFILLED and no fulfilment status matches nothing and gives undefined.
 */
export function getOrderStatus(order?: FirstOrder) {
  if (!order) return undefined;
  const { isPaid, isCancelled, isWaitingAcceptance, isBeingPrepared, isShipped, isDelivered } =
    getOrderStatusDetailedState(order);
  if (!isPaid && !isCancelled) return OrderOverviewDisplayStatus.UNPAID;
  // The fulfilment can still be WAITING_ACCEPTANCE when the order as a whole is CANCELLED. Without
  // the last check such an order would appear as being prepared.
  if ((isWaitingAcceptance || isBeingPrepared) && !isCancelled)
    return OrderOverviewDisplayStatus.BEING_PREPARED;
  if (isShipped) return OrderOverviewDisplayStatus.SHIPPED;
  if (isDelivered) return OrderOverviewDisplayStatus.DELIVERED;
  if (isCancelled) return OrderOverviewDisplayStatus.CANCELLED;
}

export const getOrderStatusLabel = (status?: OrderOverviewDisplayStatus, language = currentLanguage()) =>
  getOrderStatusV2Label(status && OrderListStatus[status], language);

/**
 * Only the overall status counts as a cancellation here. A fulfilment cancelled by its seller does
 * not change the payment status.
 */
export const getOrderPaymentStatus = ({ paid, overallOrderStatus, payBy }: FirstOrder) =>
  getOrderPaymentStatusV2(paid, overallOrderStatus === OverallOrderStatus.CANCELLED, payBy);

export const isUnsuccessfulPayment = (order: FirstOrder) =>
  order.overallOrderStatus === OverallOrderStatus.CANCELLED && !order.paid;

/**
 * Writes the expected and the actual delivery date in the given language. `deliveredDate` may be
 * filled before delivery, so callers check `isDelivered` before they show it.
 */
export function getOrderDeliveryDates(order: FirstOrder, language = currentLanguage()) {
  const write = dateWriter(language);
  const { fulfillment, deliverySlot: slot } = order;

  function expected() {
    const window = fulfilmentOf(order)?.deliveryTime;
    // Sellers' deliveries are written as a range of days, such as Mon 05 Feb 2024 - Wed 07 Feb
    // 2024. Without a window the result is undefined, and the slot is not tried.
    if (isDropshipOrderShipmentType(order)) return window && write.days(window.from, window.to);
    // The first argument gives the day and the other two the hours. The window may stem from the
    // `fulfillments` list, so `fulfillment` is checked as well; without it the order's slot
    // decides.
    if (fulfillment && window) return write.hours(window.from, window.from, window.to);
    return slot?.date ? write.hours(slot.date, slot.type?.from, slot.type?.to) : undefined;
  }

  // The fulfilment's own timestamp comes first, then the order's, then the planned slot. An empty
  // text is skipped like a missing one.
  const delivered = fulfillment?.deliveredOnTimestamp || order.deliveredOnTimestamp || slot?.date;
  return {
    deliveryDate: getOrderStatus(order) === OrderOverviewDisplayStatus.DELIVERED ? undefined : expected(),
    deliveredDate: delivered ? write.moment(delivered) : undefined,
  };
}

/** Combines the retailer's own fulfilments into one. The combined fulfilment comes first, before those of the sellers. */
export function combine1PConsignmentFulfillments(
  fulfillments: readonly Fulfilment[],
  language = currentLanguage(),
): Fulfilment[] {
  const own = fulfillments.filter(({ shipmentType }) => shipmentType === ShipmentType.FULFILMENT_BY_VORTA);
  // Compares by reference, so everything not picked above lands here in its original order.
  const others = fulfillments.filter((fulfilment) => !own.includes(fulfilment));
  if (own.length === 0) return others;
  // The first own fulfilment supplies all fields that are not overridden, such as the delivery
  // time and tracking. Only the lines are gathered from all of them: lists with prices 1 and 2
  // become one list of both. The input objects stay unchanged.
  const merged = {
    ...own[0],
    sellerName: getAppBrandName(language),
    sellerId: '',
    marketplaceType: MarketplaceShopType.CONSIGNMENT,
    lineItems: own.flatMap(({ lineItems }) => lineItems ?? []),
  };
  return [merged, ...others];
}
