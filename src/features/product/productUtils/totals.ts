import type { ProductContract } from '../types';
import { getTargetSlabPriceTier, tierQuantityOf } from './slabTiers';

/** Rounds in whole satang: as a binary fraction, 17.90 ฿ with 5% would become 18.79 ฿. */
const withUpcharge = (price: number, percentage: number) =>
  Math.round((Math.round(price * 100) * (100 + percentage)) / 100) / 100;

/**
 * The amount that the basket asks for so many packs, with their wholesale price and upcharge, before vouchers and sets.
 * `originTotal` is set if the total is reduced. Like a basket line, an upcharged total is not shown as reduced.
 */
export function totalOf(product: ProductContract, packs: number, isKgMode: boolean) {
  const { displayPrice, originPrice, slabPricesWithZeroTier, upcharge } = product;
  const tierQuantity = tierQuantityOf(product, packs, isKgMode);
  const tier = getTargetSlabPriceTier(slabPricesWithZeroTier?.slabPriceTiers, tierQuantity);
  const price = tier?.priceInVat || displayPrice;
  if (upcharge?.percentage && upcharge.minimumThreshold && packs >= upcharge.minimumThreshold)
    return { total: packs * withUpcharge(price, upcharge.percentage) };
  return { total: packs * price, originTotal: price < originPrice ? packs * originPrice : undefined };
}
