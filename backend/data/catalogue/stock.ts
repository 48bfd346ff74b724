import { DEFAULT_STORE_CODE, storeByCode } from '../stores';
import type { Product } from './types';

export type Stock = { storeCode: string; quantity: number; isExpress: boolean };

const NOT_BY_EXPRESS = ['bulky', 'alcohol', 'preorder', 'instalments'] as const;
const SCARCE_QUANTITY = 4;

/** Express stores keep what a motorbike can carry. */
export const isExpressProduct = ({ traits, seller, packKg }: Product) =>
  !seller && packKg <= 5 && !NOT_BY_EXPRESS.some((trait) => traits.has(trait));

function quantityAt({ id, traits }: Product, storeCode: string) {
  if (traits.has('soldout')) return 0;
  if (traits.has('scarce')) return SCARCE_QUANTITY;
  const spread = (Number(id) * 31 + Number.parseInt(storeCode, 36) * 17) % 211;
  // The default store has everything else, so that tests can rely on it.
  if (storeCode !== DEFAULT_STORE_CODE && spread < 10) return 0;
  return traits.has('bulky') ? 6 + (spread % 12) : 120 + spread * 2;
}

/** Who supplies a product to a customer of these stores, and how many packs they have. */
export function stockOf(product: Product, storeCodes?: readonly string[] | null): Stock {
  const store = storeCodes?.map(storeByCode).find(Boolean);
  const storeCode = product.seller?.storeCode ?? store?.storeCode ?? DEFAULT_STORE_CODE;
  const isExpress = isExpressProduct(product);
  const isCarried = store?.speed !== 'express' || isExpress;
  return { storeCode, quantity: isCarried ? quantityAt(product, storeCode) : 0, isExpress };
}
