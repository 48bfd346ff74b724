// Limits
export const MAX_BADGE_VALUE = 99;
export const MAX_IMAGES_PREVIEW_COUNT = 5;
export const MIN_SEARCH_KEYWORD_LENGTH = 2;
export const ORDER_CARD_MAX_IMAGES_AMOUNT = 6;
export const ORDER_CARD_SELLER_NAME_NUMBER_OF_LINES = 2;

// Prefixes of the storefront's global ids
export const PRODUCT_ID_PREFIX = 'gid://shopify/Product/';
export const VARIANT_ID_PREFIX = 'gid://shopify/ProductVariant/';
export const CATEGORY_ID_PREFIX = 'gid://shopify/Collection/';

// Errors
export const UNAUTHORIZED_ERROR = 'Unauthorized';
export const SERVER_ERROR_500 = 500;
export const SERVER_ERROR_599 = 599;
export const APOLLO_ERROR_TYPES = { GRAPHQL_ERROR: 'GRAPHQL_ERROR', NETWORK_ERROR: 'NETWORK_ERROR' } as const;
/**
 * The error code if an order can't be cancelled because it is being packed. The service sends this code with any HTTP status.
 */
export const PACKED_ORDER_CANCELLATION_ERROR_CODE = 10099;

// Names
export const TOVAK_QOR_PRODUCT_NAME = 'Tovak Qor';
export const TOVAK_QOR_PRODUCT_NAME_THAI = 'โทวัก คอร์';
/**
 * The name of the marketplace platform. The basket shows next-day delivery for goods with this name in `fulfilledByPlatform`.
 */
export const QUOREX_PRODUCT_NAME = 'Quorex';
export const CURRENCY_CODES = { THB: 'THB' } as const;
export const CONTENT_TYPES = { PRODUCT: 'product' } as const;
export const ALCOHOL = 'alcohol';
export const WEBVIEW_SLUG_TYPE = 'WEBVIEW_SLUG_TYPE';

// Storage
export const VOROVIRAR_TOOLTIP_SHOWN_STORAGE_KEY = 'vorovirarTooltipShown';
export const KEYCHAIN_SERVICES = { account: 'account' } as const;

// Cookies that identify the customer on the retailer's web pages
export const SESSION_ID_COOKIE = 'sessionId';
export const ID_TOKEN_COOKIE_KEY = 'idToken';
export const ID_TOKEN_COOKIE_BASKET = 'basketIdToken';
export const ID_TOKEN_COOKIE_CHECKOUT = 'checkoutIdToken';

// Deep links
export const EXPRESS_HOME_DEEPLINK_VALUE = 'express_home';
export const BASKET_DEEPLINK_VAL = 'basket';
export const DEEPLINK_TYPE_FIREBASE = 'FIREBASE';
export const DEEPLINK_TYPE_APPSFLYER = 'APPSFLYER';
export const DEEPLINK_OPEN_FOREGROUND = 'Foreground';
export const DEEPLINK_OPEN_BACKGROUND = 'Background';

export const slider = { HOME_CONTENT_SLIDER_AUTOPLAY: true } as const;

export const PRODUCT_TYPE_1P = '1P';
export const PRODUCT_TYPE_3P = '3P';
