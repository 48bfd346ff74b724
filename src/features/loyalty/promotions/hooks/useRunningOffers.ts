import type { BrandPromotionModel } from '@/clients/library/pageStructure/models';
import { useVisit } from '@/core/visit';
import { isOver } from '../../dates';

/** A page that was edited some weeks ago still lists the brand offers that have ended since. */
export function useRunningOffers(offers: readonly BrandPromotionModel[] = []) {
  const visit = useVisit();
  return offers.filter((offer) => !isOver(offer, visit));
}
