import { Dimensions } from 'react-native';

/** A box whose height is `heightRatio` per cent of its width. */
export const getResponsiveSize = ({ size, heightRatio }: { size: number; heightRatio: number }) => ({
  width: size,
  height: (size / 100) * heightRatio,
});

export const SLIDER_IMAGE_HEIGHT = 260;
export const SLIDER_CONTAINER_HEIGHT = 300;

// What lists and their items are expected to measure; placeholders are sized with these.
/** @public */
export const ESTIMATED_PRODUCTS_LIST_ITEM_SIZE = 343;
/** @public */
export const ESTIMATED_RECOMMENDATION_PRODUCTS_LIST_ITEM_SIZE = 410;
/** @public */
export const ESTIMATED_PRODUCT_LIST_ITEM_SIZE = 179;
/** @public */
export const ESTIMATED_FRESH_LIST_ITEM_SIZE = 179;
/** @public */
export const ESTIMATED_GRID_BANNER_CAROUSEL_ITEM_SIZE = 176;
/** @public */
export const ESTIMATED_ORDERS_LIST_V2_ITEM_SIZE = 100;
/** @public */
export const ESTIMATED_PROMOTIONS_LIST_ITEM_SIZE = 179;
/** @public */
export const ESTIMATED_RECOMMENDATION_LIST_ITEM_SIZE = 165;
/** @public */
export const ESTIMATED_RECENT_ORDER_LIST_ITEM_SIZE = 298;

// The window, because in the browser the screen is the whole monitor.
const { width, height } = Dimensions.get('window');

/** @public */
export const ESTIMATED_RECENT_ORDER_LIST_SIZE = { width, height: 142 };
/** @public */
export const ESTIMATED_NOTIFICATIONS_LIST_SIZE = { width: 300, height: 800 };
export const ESTIMATED_PRODUCT_LIST_SIZE = { width, height: 402 };
/** @public */
export const ESTIMATED_PRODUCTS_LIST_SIZE = { width, height: height * 5 };
/** @public */
export const ESTIMATED_ORDERS_LIST_V2_SIZE = { width, height };
/** @public */
export const ESTIMATED_GRID_BANNER_CAROUSEL_SIZE = { width, height: 285 };
/** @public */
export const ESTIMATED_RECOMMENDATION_PRODUCTS_LIST_SIZE = { width, height: 410 };
/** @public */
export const ESTIMATED_RECOMMENDATION_LIST_SIZE = { width, height: 410 };
