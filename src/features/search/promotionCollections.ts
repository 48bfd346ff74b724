import { type CollectionContract, CollectionType } from '@/features/product/types';

const firstOfPromotions = (field: 'imageUrl' | 'title') => (collections?: readonly CollectionContract[]) =>
  collections?.find(
    (collection) => collection.type === CollectionType.PROMOTION && collection[field]?.trim(),
  )?.[field] ?? '';

export const filterPromotionImageUrl = firstOfPromotions('imageUrl');
export const filterPromotionTitle = firstOfPromotions('title');
