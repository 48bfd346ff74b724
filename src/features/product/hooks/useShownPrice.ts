import { getPriceDivisor } from '../productUtils/prices';
import { tierQuantityOf } from '../productUtils/slabTiers';
import type { ProductContract } from '../types';
import { useTargetSlabPriceTierData } from './useTargetSlabPriceTierData';
import { useWording } from './useWording';

/**
 * Returns the price for the number of packs in the basket, including tier prices. If the app shows weights in kilograms,
 * `price` and `originPrice` are prices per kilogram.
 */
export function useShownPrice(product: ProductContract, quantityInBasket = 0) {
  const { isKgMode } = useWording();
  const divisor = getPriceDivisor(product, isKgMode);
  const { targetSlabTierPrice, targetSlabTierQtyRangeLabel } = useTargetSlabPriceTierData(
    product.slabPricesWithZeroTier?.slabPriceTiers,
    tierQuantityOf(product, quantityInBasket, isKgMode),
    product.isWeightedFresh,
  );
  const packPrice = targetSlabTierPrice || product.displayPrice;
  return {
    packPrice,
    price: packPrice / divisor,
    originPrice: product.originPrice / divisor,
    rangeLabel: targetSlabTierPrice ? targetSlabTierQtyRangeLabel : undefined,
    isPerKg: isKgMode && !!product.isWeightedFresh,
  };
}
