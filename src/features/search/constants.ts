export enum SortBy {
  RELEVANCE = 'RELEVANCE',
  PRICE_ASC = 'PRICE_ASC',
  PRICE_DESC = 'PRICE_DESC',
  PROMOTIONS = 'PROMOTIONS',
  RECENTLY_ADDED = 'RECENTLY_ADDED',
}

export const SEARCH_SERVICE_PAGE_SIZE = 20;
export const SEARCH_HISTORY_LIMIT = 10;
export const SEARCH_FOCUS_DELAY = 100;
export const MAX_SEARCH_PLACEHOLDER_TEXT_LENGTH_IOS = 27;
export const MAX_SEARCH_PLACEHOLDER_TEXT_LENGTH_ANDROID = 27;
export const MULTI_LIST_SEARCH_LENGTH = 1000;
export const MULTI_LIST_SEARCH_QUERIES_LIMIT = 250;
/** Allows signs and accents, because names and sizes contain them: "7-up", "lay's", "crème", "1.5 l". */
export const MULTILIST_SEARCH_REGEX = /^[a-zA-Z0-9\s,.'’&%+/()\u00C0-\u024F\u0E00-\u0E7F-]+$/;
export const PLP_ADS_CAROUSEL_PRODUCTS_COUNT = 5;
export const PLP_TOTAL_HIGHLIGHTED_CAROUSEL_PRODUCTS_COUNT = 10;
export const CATEGORY_FILTER_CONTAINER_HEIGHT = 142;
export const QUICK_FILTER_CONTAINER_HEIGHT = 48;
export const SEARCH_RESULT_HEADER_HEIGHT = 33;
/** The query for lists without a search text. It matches all products, so that only the filters limit the list. */
export const MATCH_ALL = '*';
/** The name that the search service uses for the retailer as a seller. */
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

/** The names of the filters in a search request. */
export const FILTER_ATTRIBUTES_V2 = {
  PRICE_RANGE_FILTER: 'priceRange',
  COLLECTIONS_FILTER: 'collections',
  AVAILABILITY_FILTER: 'availability',
  BRANDS_FILTER: 'brands',
  HAS_PROMOTIONS_FILTER: 'hasPromotions',
  STORE_CODE_FILTER: 'storeCode',
  STORE_CODES_FILTER: 'storeCodes',
  BAR_CODE_FILTER: 'barcode',
  SELLER_FILTER: 'seller',
} as const;

/** The names of the fields in the search index. */
export const SEARCHABLE_ATTRIBUTES = {
  BRAND: 'meta.mirakl.brand',
  CATEGORY: 'collections',
  PRICE: 'price',
  PROMOTIONS: 'price_ratio',
  AVAILABILITY: 'inventory_available',
  STORE: 'meta.mirakl.storeCode',
  MARKETPLACE_TYPE: 'meta.mirakl.isDropShipment',
  SUGGESTION_MARKETPLACE_TYPE: 'facets.exact_matches.meta.mirakl.isDropShipment.value',
  SUGGESTION_STORE: 'facets.exact_matches.meta.mirakl.storeCode.value',
  STATUS: 'meta.mirakl.status',
} as const;

export const REFINEMENT_VALUES = {
  FLAT_DISCOUNT: '1',
  IN_STOCK: 'true',
  THIRD_PARTY_PRODUCTS: 'true',
  STATUS_ACTIVE: 'active',
} as const;

export const SHOW_ALL = 'show-all';

/** The filters that define a list. They stay when the customer resets the filters. */
export const FACETS_TO_KEEP: string[] = [
  FILTER_ATTRIBUTES.COLLECTIONS,
  FILTER_ATTRIBUTES.COLLECTIONS_IDS,
  FILTER_ATTRIBUTES.CATEGORY,
  FILTER_ATTRIBUTES.SELLER,
];

/** A collection is hidden if its name contains one of these texts, at the start or anywhere else. */
export const HIDDEN_FACET_PREFIX = ['seller-', 'all-products', 'all-product'];

export const CHANNELS_ATTRIBUTE = {
  ONLINE_ONLY_PRODUCTS: 'TOVAK_QOR',
  STORE_PRODUCTS: 'INSTORE',
  VIEW_ALL_PRODUCTS: 'viewAllProducts',
} as const;

/** Filters that define a list. They do not count as filters that the customer chose. */
export const FiltersBlackList: string[] = [
  FILTER_ATTRIBUTES.STORE_CODE,
  FILTER_ATTRIBUTES.STORE_CODES,
  FILTER_ATTRIBUTES.BAR_CODE,
  FILTER_ATTRIBUTES.SELLER,
  FILTER_ATTRIBUTES.CATEGORY,
  FILTER_ATTRIBUTES.DELIVERY_24_HR,
];

// Do not change these values or correct their spelling, because analytics reports use them.

export const SEARCH_ANALYTIC_NAME = { TOP_PICKS: 'TP_anlytcs' } as const;
export const SearchEngine = { algoria: 'algoria', typesense: 'typesense' } as const;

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
