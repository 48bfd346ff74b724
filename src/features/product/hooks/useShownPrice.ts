import { getPriceDivisor } from '../productUtils/prices';
import { tierQuantityOf } from '../productUtils/slabTiers';
import type { ProductContract } from '../types';
import { useTargetSlabPriceTierData } from './useTargetSlabPriceTierData';
import { useWording } from './useWording';

/** The price of the tier that a count of packs has reached; per kilogram where weights are told so. */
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
