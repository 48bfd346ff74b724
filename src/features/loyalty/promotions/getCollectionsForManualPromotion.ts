import type { CollectionContract } from '@/features/product/types';
import { CollectionType } from '@/features/product/types';

/** The search for these words is case-sensitive, so it does not find "Double Points". */
const QORPOINT_PROMOTION_KEYWORDS = ['point', 'loyalty'];

/** If a product has a points promotion, returns only its first plain promotion, and only if that is not about points too. */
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
