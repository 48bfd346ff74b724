import { type CollectionContract, CollectionType } from '@/features/product/types';

const firstOfPromotions = (field: 'imageUrl' | 'title') => (collections?: readonly CollectionContract[]) =>
  collections?.find(
    (collection) => collection.type === CollectionType.PROMOTION && collection[field]?.trim(),
  )?.[field] ?? '';

export const filterPromotionImageUrl = firstOfPromotions('imageUrl');
export const filterPromotionTitle = firstOfPromotions('title');

/** The descriptions of the promotions. Promotions of the loyalty programme are first. */
export const filterPromotionBanners = (collections: readonly CollectionContract[] = []) =>
  [CollectionType.LOYALTY, CollectionType.PROMOTION].flatMap((wanted) =>
    collections.flatMap(({ type, description }) =>
      type === wanted && description?.trim() ? description : [],
    ),
  );
