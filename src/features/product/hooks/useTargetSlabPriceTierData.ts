/*
 * Finds the price tier for a quantity and turns it into display data, using the current language
 * and kilogram setting from `useWording`.
 */
import { getTargetSlabPriceTier, getTargetSlabPriceTierData } from '../productUtils/slabTiers';
import type { SlabPriceTierContract } from '../types';
import { useWording } from './useWording';

export function useTargetSlabPriceTierData(
  tiers?: readonly SlabPriceTierContract[],
  quantity?: number,
  isWeightedFresh?: boolean,
) {
  const wording = useWording();
  return getTargetSlabPriceTierData(getTargetSlabPriceTier(tiers, quantity), tiers, isWeightedFresh, wording);
}
