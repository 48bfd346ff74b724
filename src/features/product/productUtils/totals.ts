import type { ProductContract } from '../types';
import { getTargetSlabPriceTier, tierQuantityOf } from './slabTiers';

/** Adds the upcharge to a price. Calculates in satang: in baht, 17.90 ฿ plus 5% would be rounded to 18.79 ฿, not to 18.80 ฿. */
const withUpcharge = (price: number, percentage: number) =>
  Math.round((Math.round(price * 100) * (100 + percentage)) / 100) / 100;

/**
 * Returns the same total as the basket, before vouchers and bundle discounts. `originTotal` is the total at the original price,
 * or undefined if the product is not discounted or the total contains an upcharge.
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
