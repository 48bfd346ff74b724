import { isDropshipProduct } from '@/clients/library/product/productStatusRules';
import { compareTexts } from '@/core/compareTexts';
import { getProductAvailability } from '@/features/product/productUtils/availability';
import { MarketplaceShopType, ProductUnavailableReasonCodes } from '@/features/product/types';
import type { BasketLine, BasketProduct } from '../types';

export type Lines = readonly BasketLine[];
type Rule = (product: BasketProduct) => unknown;

export const where = (rule: Rule) => (lines: Lines) => lines.filter((line) => rule(line.productDetails));
const titleOf = (line: BasketLine) => line.productDetails.title ?? '';
export const sortedByTitle = (lines: Lines) =>
  [...lines].sort((one, other) => compareTexts(titleOf(one), titleOf(other)));
const byTitleWhere = (rule: Rule) => (lines: Lines) => sortedByTitle(where(rule)(lines));

export const isSoldBy = (product: BasketProduct, shopName: string) =>
  product.sellerDetails?.shopName?.includes(shopName);

function isConsignment({ sellerDetails }: BasketProduct) {
  const kind = sellerDetails?.marketplaceType;
  return kind === null || kind === MarketplaceShopType.CONSIGNMENT;
}

/** Finds the lines that the retailer delivers. `withoutSpecial` leaves out pre-orders, bulky products and large appliances. */
export const findBasketConsignmentItems = (lines: Lines, withoutSpecial = false, withoutAlcohol = false) =>
  byTitleWhere(
    (product) =>
      isConsignment(product) &&
      !(withoutAlcohol && product.isAlcohol) &&
      !(withoutSpecial && (product.isPreOrder || product.isBulky || product.is1PX)),
  )(lines);

export const findBasketAlcoholItems = byTitleWhere(({ isAlcohol }) => isAlcohol);
export const findBasketBulkyItems = byTitleWhere(
  ({ isBulky, isPreOrder, is1PX }) => isBulky && isPreOrder === false && !is1PX,
);
export const find1PXItems = byTitleWhere(({ is1PX }) => is1PX);
export const findBasketPreOrderItems = byTitleWhere(({ isPreOrder, is1PX }) => isPreOrder && !is1PX);

export const findBasketDropshipItemsByShopName = (lines: Lines, shopName: string) =>
  byTitleWhere((product) => isDropshipProduct(product) && isSoldBy(product, shopName))(lines);

export function getShopNamesFromBasketItems(lines: Lines) {
  const names = new Set(lines.map((line) => line.productDetails.sellerDetails?.shopName ?? ''));
  return [...names].sort(compareTexts);
}

export const filterAvailableProducts = where((product) => getProductAvailability(product).isAvailable);
export const filterUnavailableProducts = where((product) => !getProductAvailability(product).isAvailable);

const ALCOHOL_REASONS: readonly unknown[] = [
  ProductUnavailableReasonCodes.ALCOHOL_LESS_THAN_REQUIRED_QUANTITY,
  ProductUnavailableReasonCodes.ALCOHOL_PROHIBITED_PERIOD,
  ProductUnavailableReasonCodes.EXPIRED_ALCOHOL_LICENSE,
];

const hasAlcoholReason = (product: BasketProduct) =>
  ALCOHOL_REASONS.includes(product.unavailableReason?.code);

export const findUnavailableAlcoProducts = where((product) => product.isAlcohol && hasAlcoholReason(product));
export const findUnavailableProductsWithoutAlco = where((product) => !hasAlcoholReason(product));
