import { spaces } from '@/design/tokens/spaces';

// Lists
export const PRODUCT_PAGE_SIZE = 20;
export const PRODUCT_PAGE_SIZE_SUGGESTIONS = 4;
export const INITIAL_NUMBER_TO_RENDER = 20;
export const DEFAULT_CAROUSEL_PRODUCT_COUNT = 20;

// Cards
export const PRODUCT_CARD_ZIZ_HEIGHT = 389;
export const PRODUCT_CARD_ZIZ_WIDTH = 169;
export const PRODUCT_CARD_ZIZ_SKELETON_HEIGHT = 391;
export const PRODUCT_IMAGE_ZIZ_SIZE = 167;
export const PRODUCT_IMAGE_PLACEHOLDER_ZIZ_SIZE = 48;
export const COMPACT_CARD_WIDTH = 120;
export const COMPACT_CARD_HEIGHT = 200;
export const RECOMMENDATIONS_CARD_WIDTH = 120;

// The product page
export const PDP_CONTAINER_PADDING_TOP = spaces.tds_global_space_48;
export const PDP_DESCRIPTION_COLLAPSED_HEIGHT = 640;
/**
 * The delay between hiding the tab bar and opening the instalment page, and between showing the tab bar and closing the page.
 */
export const TAB_BAR_DELAY_MS = 5;
export const BOTTOM_SHEET_PDP_CONTENT_OFFSET_TOP = -spaces.tds_global_space_12;
export const BOTTOM_SHEET_PDP_CONTAINER_MARGIN_TOP = 100;
export const ENABLE_DRAG_FROM_TOP = true;
export const WEIGHTED_FRESH = {
  BANNER_HEIGHT: 90,
  BANNER_HEIGHT_PDP_REVAMP: 80,
  ROUND_ICON_CONTAINER_SIZE: 80,
} as const;
export const ALCOHOL_INFO = {
  BANNER_HEIGHT: 90,
  BANNER_HEIGHT_PDP_REVAMP: 103,
  PAGE_HANDLE: 'alcohol-terms-and-conditions',
} as const;
export const PRODUCT_DEEPLINK = {
  PRODUCT: 'product',
  SHARE_FROM_PDP: 'share-from-pdp',
  TOVAK_QOR_MOBILE_APP: 'tovak-qor-mobile-app',
} as const;

// Ribbons
export const DEFAULT_LEFT_RIBBON_IMAGE_WIDTH = 30;
export const DEFAULT_LEFT_RIBBON_IMAGE_HEIGHT = 36;
export const LEFT_RIBBON_TOP_OFFSET = 4;
export const LEFT_RIBBON_IMAGE_HEIGHT_WITH_OFFSET = 40;
export const LEFT_RIBBON_ACCESSIBILITY_ID_PREFIX = 'left_ribbon';
export const RIGHT_RIBBON_ACCESSIBILITY_ID_PREFIX = 'right_ribbon';
export const LEFT_RIBBONS_MAX_COUNT = 2;
export const MARKETING_RIBBONS_MAX_COUNT = 3;
export const MARKETING_RIBBON_ZIZ_RIGHT_RIBBONS_IMAGE = {
  PLP_WIDTH: 40,
  PLP_HEIGHT: 28,
  PDP_WIDTH: 56,
  PDP_HEIGHT: 40,
} as const;

// Promotions and slab prices
export const PROMOTION_DEFAULT_IMAGE_HEIGHT = 30;
export const PROMOTION_PDP_IMAGE_HEIGHT = 40;
export const PROMOTION_ASPECT_RATIO_PLP_PDP = 3.76;
export const SLAB_PRICE_ICON_DEFAULT_SIZE = 24;

/** The names of files on the content server. `buildStrapiCDNURL` returns their URLs. */
export const ICONS_FILE_NAME = {
  SLABPRICE_EN: 'slabPrice_en.png',
  SLABPRICE_TH: 'slabPrice_th.png',
  REWARD_SUCCESS_ICON: 'reward.gif',
  OVILO_ICON: 'tovak-Member-Card-For-Ovilo.png',
} as const;
