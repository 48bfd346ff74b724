import type { BrandPromotionContract } from '@/clients/library/pageStructure/contracts';
import type { CollectionContract, ProductContract } from '@/features/product/types';
import type { SearchData } from '@/features/search/types';

/** The search of the screen below a promotion's list, which borrows the search slice. */
export type SavedSearch = Partial<
  Pick<
    SearchData,
    | 'isCustomFilter'
    | 'autoCorrect'
    | 'isGlobalSearch'
    | 'categoryName'
    | 'categorySlug'
    | 'subCategoryCollection'
    | 'filters'
  >
> & { prevSearchValue: string; prevFilter?: SearchData['filterParamsV2'] };

export type PromotionListParams = {
  collection: CollectionContract;
  product: ProductContract;
  cleanup?: SavedSearch;
  /** An earlier order has used the promotion up. */
  isPromotionDisabled?: boolean;
};

export type BrandDealsParams = { title?: string; brandPromotionData?: BrandPromotionContract[] };
