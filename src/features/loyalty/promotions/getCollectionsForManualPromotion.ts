import type { CollectionContract } from '@/features/product/types';
import { CollectionType } from '@/features/product/types';

/**
 * A promotion is about points if its title contains one of these words. The search is case-sensitive, so it does not find
 * "Points".
 */
const QORPOINT_PROMOTION_KEYWORDS = ['point', 'loyalty'];

/**
 * Returns the `collections` to display. If the product has a points promotion, returns only the promotion with `displayOrder`
 * 1, and only if its title contains none of `QORPOINT_PROMOTION_KEYWORDS`.
 */
export const getCollectionsForManualPromotion = (
  enabled: boolean,
  hasQorPointCollection: boolean,
  collections: readonly CollectionContract[] = [],
) =>
  enabled && hasQorPointCollection
    ? collections.filter(
        ({ type, displayOrder, title, titleAlt = '' }) =>
          type === CollectionType.PROMOTION &&
          displayOrder === 1 &&
          !QORPOINT_PROMOTION_KEYWORDS.some((word) => `${title} ${titleAlt}`.includes(word)),
      )
    : collections;
