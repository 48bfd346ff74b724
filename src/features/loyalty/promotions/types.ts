import type { BrandPromotionContract } from '@/clients/library/pageStructure/contracts';
import type { CollectionContract, ProductContract } from '@/features/product/types';

export type PromotionListParams = {
  collection: CollectionContract;
  product: ProductContract;
  /** Whether the customer has used up the promotion in an earlier order. */
  isPromotionDisabled?: boolean;
};

export type BrandDealsParams = { title?: string; brandPromotionData?: BrandPromotionContract[] };
