import { getAccessibilityIdWithPrefix } from '@/design/accessibility';
import {
  LEFT_RIBBON_ACCESSIBILITY_ID_PREFIX,
  LEFT_RIBBONS_MAX_COUNT,
  MARKETING_RIBBONS_MAX_COUNT,
  RIGHT_RIBBON_ACCESSIBILITY_ID_PREFIX,
} from '../constants';
import { CollectionType, type ProductContract } from '../types';

export type RibbonData = { id: string; imageUrl: string; accessibilityId: string };

const ribbonsOf =
  (side: CollectionType, maxCount: number, prefix: string) =>
  ({ collections }: Pick<ProductContract, 'collections'>): RibbonData[] =>
    (collections ?? [])
      .flatMap(({ type, title, id, imageUrl }) =>
        type === side && imageUrl ? [{ id: title || id, imageUrl }] : [],
      )
      .slice(0, maxCount)
      .map((ribbon) => ({ ...ribbon, accessibilityId: getAccessibilityIdWithPrefix(prefix, ribbon.id) }));

export const getProductCardLeftRibbonsData = ribbonsOf(
  CollectionType.IMAGE_LEFT_RIBBON,
  LEFT_RIBBONS_MAX_COUNT,
  LEFT_RIBBON_ACCESSIBILITY_ID_PREFIX,
);

export const getProductCardRightRibbonsData = ribbonsOf(
  CollectionType.IMAGE_RIGHT_RIBBON,
  MARKETING_RIBBONS_MAX_COUNT,
  RIGHT_RIBBON_ACCESSIBILITY_ID_PREFIX,
);
