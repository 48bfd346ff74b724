import type { ProductContract } from '../types';
import { getTargetSlabPriceTier, tierQuantityOf } from './slabTiers';

/** Calculates in whole satang. With floating-point numbers in baht, 17.90 ฿ plus 5% would be 18.79 ฿ instead of 18.80 ฿. */
const withUpcharge = (price: number, percentage: number) =>
  Math.round((Math.round(price * 100) * (100 + percentage)) / 100) / 100;

/**
 * Returns the price of the packs as in the basket, with tier price and upcharge, but before vouchers and bundle discounts.
 * `originTotal` is the original total, if it is higher. With an upcharge, `originTotal` is always undefined, as in the basket.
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
