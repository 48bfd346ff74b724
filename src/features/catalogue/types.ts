import type { CategoriesContract, CategoryLayout } from '@/clients/library/pageStructure/contracts';
import type { PageAnalytic } from '@/tracking/types';

export type SubCategoryListParams = {
  category?: CategoriesContract;
  /** A bare id, from a link or a banner. */
  subCategoryId?: string;
  /** The category's. The stack chooses the header by it. */
  layout?: CategoryLayout;
  source?: string;
  analytic?: PageAnalytic;
};

/** A screen that is open already takes `category` only with a new `key`. */
export type CategoryListParams = SubCategoryListParams & { key?: string };
