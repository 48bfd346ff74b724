import { memory } from '../../core/state';
import type { Request } from '../../core/types';
import { findProduct } from '../../data/catalogue/products';
import { stockOf } from '../../data/catalogue/stock';
import type { Product } from '../../data/catalogue/types';
import { type Customer, customers } from '../../data/customers';
import { DEFAULT_STORE_CODE, findStoreArea, storeByCode, storesOfArea } from '../../data/stores';
import { requireCustomer } from '../auth';

export type LineInput = { productId: string; quantity: number };
export type LineRefusal = { code: string; remainingQuantity?: number };

export type Basket = {
  id: string;
  deviceId: string;
  /** Undefined for a guest's basket. */
  customer?: Customer;
  /** The quantity of each product by product id, in the order in which the products were added. */
  lines: Map<string, number>;
  /**
   * The stores that deliver the basket's goods. Empty until the app names a store, and in areas without delivery. A basket
   * without a store accepts no goods.
   */
  storeCodes: string[];
  voucherId: string;
  loyaltyPoints: number;
  /** The member card whose points the customer can use. If absent, the default card is used. */
  cardNumber?: string;
};

const state = memory(() => ({
  baskets: new Map<string, Basket>(),
  maxLines: 260,
  orderLimits: new Map<string, number>(),
}));

function basketNamed(id: string, owner: Pick<Basket, 'deviceId' | 'customer'>): Basket {
  const basket = state.baskets.get(id) ?? {
    id,
    ...owner,
    lines: new Map(),
    storeCodes: [],
    voucherId: '',
    loyaltyPoints: 0,
  };
  state.baskets.set(id, basket);
  return basket;
}

export const basketOf = (customer: Customer = customers[0]) =>
  basketNamed(`basket-${customer.id}`, { deviceId: '', customer });

/** The basket of the signed-in customer, or of a guest's device. An invalid token is refused. */
export const basketFor = (request: Request, deviceId?: string | null) =>
  request.headers.authorization
    ? basketOf(requireCustomer(request))
    : basketNamed(`basket-guest-${deviceId ?? ''}`, { deviceId: deviceId ?? '' });

/** Puts products into a customer's basket without checking the stock. `quantities` maps product ids to quantities. */
export function fillBasket(quantities: Record<string, number>, customer?: Customer) {
  const basket = basketOf(customer);
  if (basket.storeCodes.length === 0) basket.storeCodes = [DEFAULT_STORE_CODE];
  for (const [id, quantity] of Object.entries(quantities)) basket.lines.set(id, quantity);
}

/** Empties a basket after its order was placed. */
export function emptyBasket(basket: Basket) {
  Object.assign(basket, { lines: new Map(), voucherId: '', loyaltyPoints: 0 });
}

/**
 * A temporary basket with these lines, for a direct checkout. The stores are those of `basket`, but the voucher and the points
 * are not copied.
 */
export const basketWith = (basket: Basket, lines: readonly LineInput[]): Basket => ({
  ...basket,
  lines: linesFrom(lines),
  voucherId: '',
  loyaltyPoints: 0,
});

export const basketQuantities = (customer?: Customer) => Object.fromEntries(basketOf(customer).lines);

export function limitPerOrder(productId: string, quantity: number) {
  state.orderLimits.set(productId, quantity);
}

export function limitBasketLines(maxLines: number) {
  state.maxLines = maxLines;
}

/** Sets the stores that deliver the basket. If no store is given, the basket keeps its stores. */
export function moveToStores(
  basket: Basket,
  storeCode?: string | null,
  storeCodes?: readonly string[] | null,
) {
  const named = storeCodes?.length ? [...storeCodes] : storeCode ? [storeCode] : undefined;
  basket.storeCodes = named ?? basket.storeCodes;
}

export function moveToArea(basket: Basket, zipCode: string, subDistrict: string) {
  basket.storeCodes = storesOfArea(findStoreArea(zipCode, subDistrict)).map(({ storeCode }) => storeCode);
}

/** Puts the stores with the wanted delivery speed first, because the first store delivers the goods. */
export function chooseSpeed(basket: Basket, isExpress: boolean) {
  const fits = (code: string) => Number((storeByCode(code)?.speed === 'express') === isExpress);
  basket.storeCodes.sort((one, other) => fits(other) - fits(one));
}

export const packsFor = ({ storeCodes }: Basket, product: Product) =>
  storeCodes.length === 0 || product.traits.has('withdrawn') ? 0 : stockOf(product, storeCodes).quantity;

export const bareId = (id: string) => String(id).replace(/^.*\//, '');

function refusalOf(basket: Basket, id: string, quantity: number) {
  const product = findProduct(id);
  if (!product || product.traits.has('withdrawn')) return 'INVALID_PRODUCT';
  if (basket.storeCodes.length === 0) return 'OUT_OF_DELIVERY_ZONE';
  if (!basket.storeCodes.some(storeByCode)) return 'INVALID_STORE_CODE';
  if (!Number.isInteger(quantity) || quantity < 0 || quantity > packsFor(basket, product))
    return 'INVALID_PRODUCT_QUANTITY';
  if (!basket.lines.has(id) && basket.lines.size >= state.maxLines) return 'ITEMS_MORE_THAN_THRESHOLD';
}

/** Sets the quantity of a line. 0 removes the line. A quantity above the limit per order is reduced to that limit. */
export function setLine(basket: Basket, { productId, quantity }: LineInput): LineRefusal | undefined {
  const id = bareId(productId);
  if (quantity === 0) return void basket.lines.delete(id);

  const allowed = Math.min(quantity, state.orderLimits.get(id) ?? quantity);
  const code = refusalOf(basket, id, allowed);
  if (code) return { code };
  basket.lines.set(id, allowed);
  if (allowed < quantity) return { code: 'QUANTITY_MORE_THAN_MAX_ALLOWED', remainingQuantity: allowed };
}

/**
 * Converts the lines of a request that updates the whole basket. Does not check the stock, because the app shows which products
 * are out of stock.
 */
export const linesFrom = (inputs: readonly LineInput[]) =>
  new Map(
    inputs
      .map(({ productId, quantity }) => [bareId(productId), quantity] as const)
      .filter(([id, quantity]) => quantity > 0 && findProduct(id)),
  );
