import { getPriceDivisor } from '../productUtils/prices';
import type { ProductContract } from '../types';
import { useTargetSlabPriceTierData } from './useTargetSlabPriceTierData';
import { useWording } from './useWording';

/** The price of the tier that a count of packs has reached; per kilogram where weights are told so. */
export function useShownPrice(product: ProductContract, quantityInBasket = 0) {
  const { isKgMode } = useWording();
  const divisor = getPriceDivisor(product, isKgMode);
  // Rounded, or 90 packs of 0.7 kg would fall just short of a tier from 63 kg.
  const tierQuantity = Number((quantityInBasket * divisor).toFixed(2));
  const { targetSlabTierPrice, targetSlabTierQtyRangeLabel } = useTargetSlabPriceTierData(
    product.slabPricesWithZeroTier?.slabPriceTiers,
    tierQuantity,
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
