import type { CategoriesContract, CategoryLayout } from '@/clients/library/pageStructure/contracts';
import type { PageAnalytic } from '@/tracking/types';

export type SubCategoryListParams = {
  category?: CategoriesContract;
  /** A category id without `CATEGORY_ID_PREFIX`, from a link or a banner. */
  subCategoryId?: string;
  /** The layout of `category`. The layout decides which header the screen has. */
  layout?: CategoryLayout;
  source?: string;
  analytic?: PageAnalytic;
};

/**
 * The route parameters of the category list. If the list is already open, it shows a new `category` only if `key` is new too.
 */
export type CategoryListParams = SubCategoryListParams & { key?: string };
