import { compareTexts } from '@/core/compareTexts';
import { mapOrderLineItemToBasketLineItem } from '@/features/basket/basketUtils/conversions';
import { filterAvailableProducts, getShopNamesFromBasketItems } from '@/features/basket/basketUtils/filters';
import { BasketSections } from '../constants';
import type { OrderDetailsLine, OrderDetailsRecord, OrderItemSection, OrderLine } from '../types';

type Lines = readonly OrderLine[];

export const toOrderLines = (lines?: readonly OrderDetailsLine[]) =>
  mapOrderLineItemToBasketLineItem(lines ?? []) as unknown as OrderLine[];

export const isCancelledLine = ({ status }: OrderLine) =>
  status === BasketSections.CANCELED || status === BasketSections.REFUND_TO_PROCEED;
export const isRefundLine = ({ status }: OrderLine) =>
  status === BasketSections.REFUNDED || status === BasketSections.REFUND_IN_PROGRESS;
const isFulfilledByPlatform = (line: OrderLine) => line.productDetails.sellerDetails?.fulfilledByPlatform;

const titleOf = (line: OrderLine) => line.productDetails.title ?? '';
const byTitleWhere = (rule: (line: OrderLine) => unknown) => (lines: Lines) =>
  lines.filter(rule).sort((one, other) => compareTexts(titleOf(one), titleOf(other)));

export const findOrderDetailsV2CancelledItems = byTitleWhere(isCancelledLine);
export const findOrderDetailsV2RefundItems = byTitleWhere(isRefundLine);
export const findOrderDetailsV2ToDeliverItems = byTitleWhere(
  (line) => !isCancelledLine(line) && !isRefundLine(line),
);
export const findOrderDetailsV2ConsignmentItems = byTitleWhere(isFulfilledByPlatform);
export const findOrderDetailsV2DropshipItemsByShopName = (lines: Lines, shopName: string) =>
  byTitleWhere(
    (line) => !isFulfilledByPlatform(line) && line.productDetails.sellerDetails?.shopName === shopName,
  )(lines);

const asSections = (groups: OrderLine[][]): OrderItemSection[] =>
  groups.filter((data) => data.length > 0).map((data, index) => ({ index, data }));

/** Groups the lines of an order by status: to be delivered, cancelled, refunded. */
export function getNewSections(order?: OrderDetailsRecord) {
  const lines = toOrderLines(order?.lineItemsV2);
  return asSections([
    findOrderDetailsV2ToDeliverItems(lines),
    findOrderDetailsV2CancelledItems(lines),
    findOrderDetailsV2RefundItems(lines),
  ]);
}

/** Groups the lines of an order by seller, with the retailer's own lines first. */
export function getSellerSections(order: OrderDetailsRecord) {
  const lines = toOrderLines(order.lineItems);
  return asSections([
    findOrderDetailsV2ConsignmentItems(lines),
    ...getShopNamesFromBasketItems(lines).map((name) =>
      findOrderDetailsV2DropshipItemsByShopName(lines, name),
    ),
  ]);
}

export const getUniqueItemCount = (lines?: readonly { variantId?: string }[]) =>
  new Set(lines?.map(({ variantId }, place) => variantId ?? place)).size;

/**
 * Returns the lines that can be ordered again. Lines without a quantity are left out, because the app would have to guess it.
 */
export const findReorderable = (lines: Lines) =>
  filterAvailableProducts(lines).filter(({ quantity }) => quantity > 0);
