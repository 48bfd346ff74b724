import type { CollectionContract } from '@/features/product/types';
import { CollectionType } from '@/features/product/types';

/** Matched as written: "Double Points" stays. */
const QORPOINT_PROMOTION_KEYWORDS = ['point', 'loyalty'];

/** Beside a points promotion only the first plain promotion shows, and only when it is about something else. */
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
