export enum SortBy {
  RELEVANCE = 'RELEVANCE',
  PRICE_ASC = 'PRICE_ASC',
  PRICE_DESC = 'PRICE_DESC',
  PROMOTIONS = 'PROMOTIONS',
  RECENTLY_ADDED = 'RECENTLY_ADDED',
}

export const SEARCH_SERVICE_PAGE_SIZE = 20;
export const SEARCH_HISTORY_LIMIT = 10;
/** The seller of the retailer's own products, as the search service names it. */
export const TOVAK_SELLER_NAME = 'tovak';

export const FILTER_ATTRIBUTES = {
  PERSONALISED: 'personalise',
  PRICE_RANGE: 'displayPrice',
  PRICE_RANGE_FILTER: 'priceRange',
  COLLECTIONS: 'collections',
  COLLECTIONS_IDS: 'collectionIds',
  AVAILABILITY: 'inStock',
  AVAILABILITY_FILTER: 'availability',
  BRANDS: 'brand',
  BRANDS_FILTER: 'brands',
  BRAND_EN: 'brandEn',
  BRAND_EN_FILTER: 'brandEn',
  HAS_PROMOTIONS: 'hasPromotions',
  STORE_CODE: 'storeCode',
  BAR_CODE: 'barcode',
  SELLER: 'seller',
  EXPRESS_DELIVERY: 'expressDelivery',
  CATEGORY: 'category',
  STORE_CODES: 'storeCodes',
  DELIVERY_24_HR: 'delivery24Hr',
  QUICK_FILTER_PRICE: 'quickFilterPrice',
  DEEP_CATEGORIES: 'deepestCategory',
  FILTER_AND_SORT: 'filterAndsort',
  SORT: 'sort',
  IS_IN_STORE: 'isInStore',
  IS_TOVAK_QOR: 'isTovakQor',
} as const;

/** Filters that define a list and are not shown as the customer's choice. */
export const FiltersBlackList: string[] = [
  FILTER_ATTRIBUTES.STORE_CODE,
  FILTER_ATTRIBUTES.STORE_CODES,
  FILTER_ATTRIBUTES.BAR_CODE,
  FILTER_ATTRIBUTES.SELLER,
  FILTER_ATTRIBUTES.CATEGORY,
  FILTER_ATTRIBUTES.DELIVERY_24_HR,
];

// Analytics reports rely on these values, misspellings included.

export const SEARCH_PERFORM_SOURCE_EVENT = {
  QUERY_SUGGESTION: 'querySuggestion',
  SELLER_CLICK: 'sellerClick',
  SELLER_BANNER: 'sellerBanner',
  HISTORY_CLICK: 'historyClick',
  AUTOCOMPLETE_CLICK: 'autocompleteClick',
  MANUAL_SEARCH: 'manualSearch',
  FILTER_SELECTED: 'filterSelected',
  BARCODE_SCANNED: 'barcodeScanned',
  L2: 'L2',
  L3: 'L3',
  SORT_BY: 'sortBy',
  REFINE: 'refine',
  AUTOCORRECTION: 'autoCorrection',
  TRENDING_NOW_CLICK: 'trendingNowClick',
  POPULAR_BRANDS_CLICK: 'popularBrandsClick',
  AUTO_SCROLLING_KEYWORD_CLICKED: 'autoscrollingKeywordsClicked',
  AUTOCATEGORATION: 'autoCategorisation',
  SAMEDAY: 'Same Day',
  NEXTDAY: 'Next Day',
  PRODUCT_SUGGESTION: 'productSuggestion',
  CATEGORY_SEARCH: 'categorySearch',
  COLLECTION_SEARCH: 'collectionSearch',
  MULTI_LIST_SEARCH: 'multiListSearch',
} as const;

export const SEARCH_CONVERT_SOURCE_EVENT = {
  SEARCH: 'search',
  BANNER: 'banner',
  RECOMMENDATION: 'recommedation',
  BUTTON: 'button',
  LOYALTY: 'Loyalty',
} as const;

export const PAGE_NAME = {
  SEARCH: 'search',
  CATEGORY: 'categorylist',
  SUBCATEGORY_LIST: 'subcategorylist',
  COLLECTION: 'collection',
  HOME_PAGE: 'homepage',
  PDP: 'PDP',
  AUTOCOMPLETE_PAGE: 'autoCompletePage',
  CAROUSEL_LIST: 'carousellist',
  ACCOUNT: 'account',
  LOYALTY_POINT_DASHBOARD: 'loyaltypointdashboard',
  PRIVACY_SETTING: 'privacysetting',
  FAVOURITE: 'favourite',
  ORDER_HISTORY: 'orderhistory',
  FAQ: 'faq',
  CONTACT_US: 'contacts',
  TOVAK_QOR_POINT: 'tovakqorpoint',
  TERM_AND_CONDITION: 'termandconditions',
  BASKET_RECOMMENDATION_DETAILS: 'basketRecommendationDetails',
  BASKET: 'basket',
  LOGIN: 'login',
  REGISTER: 'register',
  FORGOT_PASSWORD: 'forgotpassword',
  FLEXIPAGE: 'flexipage',
  BOUGHT_TOGETHER: 'boughtTogether',
  BRAND_RECOMMENDATIONS: 'brandRecommendations',
  CATEGORY_RECOMMENDATION: 'categoryRecommendations',
  TOP_PICKS_FOR_YOU: 'topPicksForYou',
  RECOMMENDATION_FOR_YOU: 'recommendedForYou',
  FRESH_FOOD_RECOMMENDATIONS: 'freshRecommendations',
  EXPRESS_HOME: 'expressHome',
} as const;

export const SearchEngine = { typesense: 'typesense' } as const;

export const SEARCH_RESULT_HEADER_HEIGHT = 33;
/** The row of category chips and the quick filters below it. */
export const CATEGORY_FILTER_CONTAINER_HEIGHT = 142;
