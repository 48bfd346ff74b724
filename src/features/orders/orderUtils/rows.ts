import { getAppBrandName } from '@/localisation/locale';
import { MEDUSA_ORDER_NUMBER_PREFIX, OrderListStatus } from '../constants';
import type { DeliverySlot, OrderSummary } from '../types';
import { getOrderV2Total } from './facts';

export const withoutHash = (orderName?: string) => (orderName ?? '').replace('#', '');

export const totalOfRow = ({ amountAfterDiscount, voucherAmount, shippingFee }: OrderSummary) =>
  getOrderV2Total(amountAfterDiscount, voucherAmount, shippingFee);

export const updateSellerNameFor1POrders = (rows: readonly OrderSummary[]) =>
  rows.map((row) => (row.fulfilledByPlatform ? { ...row, sellerName: getAppBrandName() } : row));

/** Turns "TOVAKQOR1234567-1-1P" into "#1234567". */
export const getNumericOrderNumber = (text: string) => `#${text.replace(/-.*|\D/gs, '')}`;

const getOrderName = ({ orderNumber, orderName }: OrderSummary) =>
  orderNumber?.includes(MEDUSA_ORDER_NUMBER_PREFIX) ? getNumericOrderNumber(orderName ?? '') : orderName;

/**
 * Adds missing order names, which are read from the order numbers. Without a name, a row can't be opened, and unpaid rows of
 * different orders would be merged.
 */
export const withOrderNames = (rows: readonly OrderSummary[]) =>
  rows.map((row) =>
    row.orderName || !row.orderNumber?.includes(MEDUSA_ORDER_NUMBER_PREFIX)
      ? row
      : { ...row, orderName: getNumericOrderNumber(row.orderNumber) },
  );

/** Whether `orderNumber` consists of several order numbers of one purchase, joined into one text. */
export function isOrderCombined(orderNumber?: string | null) {
  const shares = (orderNumber ?? '').split(MEDUSA_ORDER_NUMBER_PREFIX).filter(Boolean);
  return shares.length > 1 && new Set(shares.map(getNumericOrderNumber)).size === 1;
}

function bothSellers(held: OrderSummary['sellerName'], added: OrderSummary['sellerName']) {
  if (typeof added !== 'string') return added;
  const names = [held ?? []].flat();
  return names.includes(added) ? held : [...names, added];
}

function spanning(one?: DeliverySlot, other?: DeliverySlot) {
  if (!one || !other) return one ?? other;
  const isBefore = (early = '', late = '') => Date.parse(early) < Date.parse(late);
  return {
    from: isBefore(one.from, other.from) ? one.from : other.from,
    to: isBefore(other.to, one.to) ? one.to : other.to,
  };
}

function merge(held: OrderSummary, row: OrderSummary): OrderSummary {
  const sum = (field: 'amountBeforeDiscount' | 'amountAfterDiscount' | 'voucherAmount' | 'shippingFee') =>
    (held[field] ?? 0) + (row[field] ?? 0);
  const isTold = (field: keyof OrderSummary) => held[field] !== undefined && row[field] !== undefined;
  return {
    ...held,
    amountBeforeDiscount: sum('amountBeforeDiscount'),
    amountAfterDiscount: isTold('amountAfterDiscount') ? sum('amountAfterDiscount') : undefined,
    voucherAmount: sum('voucherAmount'),
    shippingFee: sum('shippingFee'),
    lineItems: isTold('lineItems') ? [...(held.lineItems ?? []), ...(row.lineItems ?? [])] : undefined,
    orderNumber: (held.orderNumber ?? '') + (row.orderNumber ?? ''),
    sellerName: bothSellers(held.sellerName, row.sellerName),
    deliverySlot: spanning(held.deliverySlot, row.deliverySlot),
  };
}

/** Merges the unpaid rows of each purchase into one row, because the customer pays for them together. */
export function combineUnpaidOrders(rows: readonly OrderSummary[]) {
  const isUnpaid = ({ status }: OrderSummary) => status === OrderListStatus.UNPAID;
  const combined: OrderSummary[] = [];
  for (const row of rows) {
    const name = getOrderName(row);
    const hasName = (other: OrderSummary) => getOrderName(other) === name;
    if (!isUnpaid(row)) combined.push(row);
    else if (!combined.some(hasName))
      combined.push({
        ...rows.filter(isUnpaid).filter(hasName).reduce(merge),
        combinedOrderDisplayName: name,
      });
  }
  return combined;
}
