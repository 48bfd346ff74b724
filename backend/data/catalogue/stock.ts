import { memory } from '../../core/state';
import { DEFAULT_STORE_CODE, storeByCode } from '../stores';
import type { Product } from './types';

export type Stock = { storeCode: string; quantity: number; isExpress: boolean };

const NOT_BY_EXPRESS = ['bulky', 'alcohol', 'preorder', 'instalments'] as const;
const SCARCE_QUANTITY = 4;

/**
 * The changes of the stock since the back end was started. `levels` contains the quantities that `setStock` has set, by product
 * id. `sold` contains the number of packs sold, by product id and store code.
 */
const state = memory(() => ({
  levels: new Map<string, number>(),
  sold: new Map<string, Map<string, number>>(),
}));

/** Whether express stores sell the product. They sell only what a motorbike can carry. */
export const isExpressProduct = ({ traits, seller, packKg }: Product) =>
  !seller && packKg <= 5 && !NOT_BY_EXPRESS.some((trait) => traits.has(trait));

function openingQuantity({ id, traits }: Product, storeCode: string) {
  if (traits.has('soldout')) return 0;
  if (traits.has('scarce')) return SCARCE_QUANTITY;
  const spread = (Number(id) * 31 + Number.parseInt(storeCode, 36) * 17) % 211;
  // Every store lacks some products, except the default store, because tests rely on its stock.
  if (storeCode !== DEFAULT_STORE_CODE && spread < 10) return 0;
  return traits.has('bulky') ? 6 + (spread % 12) : 120 + spread * 2;
}

function quantityAt(product: Product, storeCode: string) {
  const level = state.levels.get(product.id) ?? openingQuantity(product, storeCode);
  return level - (state.sold.get(product.id)?.get(storeCode) ?? 0);
}

/**
 * Returns the store that supplies the product, and the number of packs in stock there. `storeCodes` are the stores that deliver
 * to the customer.
 */
export function stockOf(product: Product, storeCodes?: readonly string[] | null): Stock {
  const store = storeCodes?.map(storeByCode).find(Boolean);
  const storeCode = product.seller?.storeCode ?? store?.storeCode ?? DEFAULT_STORE_CODE;
  const isExpress = isExpressProduct(product);
  const isCarried = store?.speed !== 'express' || isExpress;
  return { storeCode, quantity: isCarried ? quantityAt(product, storeCode) : 0, isExpress };
}

/** Sets the stock of a product to this number of packs in every store. */
export function setStock(productId: string, quantity: number) {
  state.levels.set(productId, quantity);
  state.sold.delete(productId);
}

type Packs = readonly { product: Product; quantity: number }[];

function book(lines: Packs, storeCodes: readonly string[] | null | undefined, direction: 1 | -1) {
  for (const { product, quantity } of lines) {
    const { storeCode } = stockOf(product, storeCodes);
    const sold = state.sold.get(product.id) ?? new Map<string, number>();
    state.sold.set(product.id, sold.set(storeCode, (sold.get(storeCode) ?? 0) + direction * quantity));
  }
}

/**
 * Takes the products of all lines from the stock and returns true. If the stock is too small for one of the lines, takes
 * nothing and returns false.
 */
export function takeStock(lines: Packs, storeCodes?: readonly string[] | null) {
  const isInStock = lines.every(({ product, quantity }) => quantity <= stockOf(product, storeCodes).quantity);
  if (isInStock) book(lines, storeCodes, 1);
  return isInStock;
}

export const returnStock = (lines: Packs, storeCodes?: readonly string[] | null) =>
  book(lines, storeCodes, -1);
