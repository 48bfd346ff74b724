import type { BrandPromotionContract } from '@/clients/library/pageStructure/contracts';
import type { CollectionContract, ProductContract } from '@/features/product/types';

export type PromotionListParams = {
  collection: CollectionContract;
  product: ProductContract;
  /** An earlier order has used the promotion up. */
  isPromotionDisabled?: boolean;
};

export type BrandDealsParams = { title?: string; brandPromotionData?: BrandPromotionContract[] };
