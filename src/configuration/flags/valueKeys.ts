// Names of remote parameters whose values are numbers or texts
export const BC_BASKET_SIZE_THRESHOLD = 'bc_basket_size_threshold';
export const FIREBASE_CAROUSEL_IMPRESSION_EVENT_DELAY = 'carousel_impression_event_delay';
export const MULTI_LIST_SEARCH_REGEX = 'MULTI_LIST_SEARCH_REGEX';
export const RAM_SPECIFIC_CONFIGURATION = 'ram_specific_configuration';
export const RECOMMENDATION_VARIANT = 'recommendation_variant';
export const SHOPPING_HOMEPAGE_HANDLE = 'shopping_homepage_handle';
export const APP_TOVAK_MAIL_URL = 'app_tovak_mail_url';
export const BRAND_CATEGORY_TREE_FLEXIPAGE_HANDLE = 'brand_category_tree_flexipage_handle';
export const VOROVIRAR_FLEXIPAGE_HANDLE = 'vorovirar_flexipage_handle';
export const SEARCH_DEBOUNCE_DELAY_KEY = 'search_debounce_delay';
export const SEARCH_MIN_KEYWORD_LENGTH_KEY = 'search_min_keyword_length';
export const SHOPPING_BANNER_WINDOW_SIZE = 'shopping_banner_windowsize';

// Fixed values, not names of remote parameters
export const FRESH_FOOD_FILTER = 'tags:[skuCode:fresh]';
export const FRESH_FOOD_FLEXIPAGE_HANDLE = 'fresh-products-at-tovak';
