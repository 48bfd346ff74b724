import type { BrandPromotionContract, CategoriesContract } from '@/clients/library/pageStructure/contracts';
import type { ProductContract } from '@/features/product/types';
import type { PageAnalytic } from '@/tracking/types';
import type { SortBy } from './constants';

export type AppliedFilter = { attribute: string; values: string[] };

export type FacetStats = { min: number; max: number; avg: number; sum: number };
export type SearchFacet = {
  attribute: string;
  items: { label: string; count: number; value: string }[];
  stats: FacetStats;
};

export type SearchFilters = {
  isSalesCustomer?: boolean;
  isTovakQor?: boolean;
  isInStore?: boolean;
  allowAlcohol?: boolean;
  storeCode?: string;
  storeCodes?: string[];
  expressDelivery?: boolean;
  brands?: string[];
  brandEn?: string[];
  collections?: string[];
  collectionIds?: string[];
  category?: string[];
  priceRange?: { from: number; to: number };
  availability?: boolean;
  hasPromotions?: boolean;
  delivery24Hr?: boolean;
  barcode?: string;
  seller?: string;
};

export type SearchQuery = {
  /** The search text. "*" matches all products, so that only the filters limit the list. */
  q: string;
  page: number;
  size: number;
  filters?: SearchFilters;
  sortBy?: SortBy;
  autocorrect?: boolean;
  autocategorise?: boolean;
  querySuggestions?: boolean;
  sizeOfSuggestions?: number;
  includeCurations?: boolean;
  personalise?: boolean;
  /** True if the request preloads the products for one keyword of a shopping list. This field is not sent to the service. */
  isMultiSearchRequest?: boolean;
};

export type SearchDocument = {
  /** The id of the product variant. */
  id: string;
  /** The id of the product, without `PRODUCT_ID_PREFIX`. */
  productId: string;
  title: string;
  titleEn?: string;
  brand?: string;
  brandEn?: string;
  displayPrice: number;
  originalPrice: number;
  priceUnit: string;
  images: string[];
  collectionIds?: string[];
  inventoryQuantity: number;
  seller?: string;
  storeCode?: string;
  promotions?: unknown[];
  boostedScore?: number;
  tovakId?: string;
  sku?: string;
  /** The app adds this field and `product` after the reply has arrived. */
  isAdditionalProductInfoLoading?: boolean;
  product?: ProductContract;
};

export type SearchHit = { document: SearchDocument; curated?: boolean };

export type SearchResponse = {
  hits: SearchHit[];
  curatedHits?: SearchHit[];
  found: number;
  page: number;
  request_params?: {
    q?: string;
    autocorrectedQuery?: string;
    boostedCategory?: string;
    boostedBrand?: string;
    personalised?: boolean;
  };
  facet_counts?: {
    field_name: string;
    counts: { value: string; count: number }[];
    stats?: Partial<FacetStats>;
  }[];
  requestId?: string;
  /** The app adds this field and the next three. `reader` identifies for whom the reply was loaded (see `selectReader`). */
  reader?: string;
  /**
   * The search text that the app has sent. `request_params.q` is the text that the service searched for, which may be
   * corrected.
   */
  keyword?: string;
  /** Whether there are no further pages. */
  hasEnded?: boolean;
  /** Whether the last requested page failed to load. */
  hasPageFailed?: boolean;
};

export type QuerySuggestionHit = {
  document: {
    id: string;
    query: string;
    popularity: number;
    collections?: string[];
    brand: string;
    title: string;
  };
  highlight: { field?: string; matched_tokens?: string[]; snippet?: string };
};

/** The route parameters of the results screen. Start the search before you open the screen. */
export type SearchParams = {
  categoryName?: string;
  collectionName?: string;
  displayCollectionName?: string;
  /** The promotion whose banner is shown above the list. */
  brandPromotion?: BrandPromotionContract;
  /** Shows the list as a category page, with a row of chips for the sub-categories. */
  categoryData?: CategoriesContract;
  defaultSelectedCategorySlug?: string;
  sellerName?: string;
  shopId?: number;
  redirectFromBarCode?: boolean;
  barcode?: string;
  hideHeader?: boolean;
  pageAnalytic?: PageAnalytic;
  fromMultiListSearch?: boolean;
  [opener: string]: unknown;
};

/** The route parameters of the search page. They describe the list from which the customer has opened the search page. */
export type SearchPageParams = Pick<
  SearchParams,
  'categoryName' | 'collectionName' | 'sellerName' | 'shopId' | 'barcode' | 'fromMultiListSearch'
> & { previousRoute?: string; analytic?: object; isExpressMode?: boolean };

export type BrandItem = { brand: string; image?: string; flexiPageHandle?: string; sponsored?: boolean };
export type KeywordItem = { query: string };

/** Properties that are added to the next search event in analytics. */
export type SearchEventData = {
  pageName?: string;
  sourceEvent?: string;
  triggerType?: string;
  [property: string]: unknown;
};

/**
 * Keywords in lower case that the customer has submitted, or that have found products. As soon as both are true, the keyword
 * moves to the history.
 */
export type PossibleKeywords = Record<string, 'PENDING_REQUEST' | 'FOUND_RESULTS'>;

/** How the customer found a product of the basket, for analytics. */
export type BasketItemQuery = {
  id: string;
  query: string;
  sourceEvent?: string;
  pagename?: string;
  boostedScore?: number;
  carouselName?: string;
  algorithm?: string;
  isDiversifyResult?: boolean;
};

/** A list of products. Without `text`, it contains all products of its `scope`. Without `scope`, the whole shop is searched. */
export type ProductList = {
  text?: string;
  /** The category, collection, seller, barcode or promotion that limits the list. */
  scope?: AppliedFilter;
} & Partial<
  Pick<
    SearchData,
    | 'categoryName'
    | 'categorySlug'
    | 'listedCategory'
    | 'subCategoryCollection'
    | 'categoryTierSourceEvent'
    | 'sellerName'
  >
>;

export type SearchData = {
  searchValue?: string;
  result?: SearchResponse;
  error?: string;
  loading: boolean;
  focusableSearchInput: boolean;
  outOfStockProducts: SearchHit[];
  filters: AppliedFilter[];
  filterParamsV2?: SearchFilters;
  initialFilterMode: boolean;
  suggestionOpen: boolean;
  facetsV2: SearchFacet[];
  sortByV2: SortBy;
  /** Whether the list is defined by filters, not by a search text. */
  isCustomFilter: boolean;
  categorySlug?: string;
  categoryName?: string;
  /** The slug of the category that the customer opened, even if the category shows the products of a collection. */
  listedCategory?: string;
  isFocusSearch: boolean;
  isSubmittedSearch: boolean;
  /** The name of the current page for analytics. */
  currentPage: string;
  eventData: SearchEventData | null;
  autoCorrect: boolean;
  isQuickFilter: boolean;
  /** When the last search started, in milliseconds since 1970. Empty before the first search. */
  startLoadingTime: number | '';
  searchLoader: boolean;
  newSearchRequest: boolean;
  paginationLoder: boolean;
  subCategoryCollection: string;
  searchContainerBackBtn: boolean;
  /** Whether the next result must be reported to analytics. */
  isCallSearchPerform: boolean;
  topBrandKeywords: BrandItem[];
  trendingNowKeywords: KeywordItem[];
  scrollingKeywords: string[];
  isQuerySuggestion: boolean;
  autoCategorise: boolean;
  /** Whether the whole shop is searched, not the list of a category, collection, seller or promotion. */
  isGlobalSearch: boolean;
  isSameDayDelivery: boolean;
  selectedSubcategoryIndexes: number[];
  selectedRecommendationType: string;
  categoryTierSourceEvent?: string;
  isSearchInSeller: boolean;
  sellerName?: string;
  hasCameraPermission: boolean;
  personalise: boolean;
  topPicksForYouAnalyticName: string;
  multiListSearchResult: Record<string, SearchResponse>;
  isMultiListSearch: boolean;
  multiListSelectecQuery: string;
};
