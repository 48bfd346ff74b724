/*
 * Calculates the total for a number of packs, following the current kilogram setting.
 */
import { totalOf } from '../productUtils/totals';
import type { ProductContract } from '../types';
import { useWording } from './useWording';

export const useTotal = (product: ProductContract, packs: number) =>
  totalOf(product, packs, useWording().isKgMode);
