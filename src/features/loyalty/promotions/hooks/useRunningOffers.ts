import type { BrandPromotionModel } from '@/clients/library/pageStructure/models';
import { useVisit } from '@/core/visit';
import { isOver } from '../../dates';

/** Removes the brand offers that have ended, because a content page may still contain them weeks later. */
export function useRunningOffers(offers: readonly BrandPromotionModel[] = []) {
  const visit = useVisit();
  return offers.filter((offer) => !isOver(offer, visit));
}
