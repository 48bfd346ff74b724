import { type CollectionContract, CollectionType } from '@/features/product/types';

const firstOfPromotions = (field: 'imageUrl' | 'title') => (collections?: readonly CollectionContract[]) =>
  collections?.find(
    (collection) => collection.type === CollectionType.PROMOTION && collection[field]?.trim(),
  )?.[field] ?? '';

export const filterPromotionImageUrl = firstOfPromotions('imageUrl');
export const filterPromotionTitle = firstOfPromotions('title');

/** The texts of the promotions, those of the loyalty programme first. */
export const filterPromotionBanners = (collections: readonly CollectionContract[] = []) =>
  [CollectionType.LOYALTY, CollectionType.PROMOTION].flatMap((wanted) =>
    collections.flatMap(({ type, description }) =>
      type === wanted && description?.trim() ? description : [],
    ),
  );
