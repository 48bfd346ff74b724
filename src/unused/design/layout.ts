// Unused. Instead, lists measure their rows themselves.
import { Dimensions } from 'react-native';

export const ESTIMATED_PRODUCTS_LIST_ITEM_SIZE = 343;
export const ESTIMATED_RECOMMENDATION_PRODUCTS_LIST_ITEM_SIZE = 410;
export const ESTIMATED_PRODUCT_LIST_ITEM_SIZE = 179;
export const ESTIMATED_FRESH_LIST_ITEM_SIZE = 179;
export const ESTIMATED_GRID_BANNER_CAROUSEL_ITEM_SIZE = 176;
export const ESTIMATED_ORDERS_LIST_V2_ITEM_SIZE = 100;
export const ESTIMATED_PROMOTIONS_LIST_ITEM_SIZE = 179;
export const ESTIMATED_RECOMMENDATION_LIST_ITEM_SIZE = 165;
export const ESTIMATED_RECENT_ORDER_LIST_ITEM_SIZE = 298;

/**
 * Read once, when this module loads, so the sizes below do not follow a later rotation or window
 * resize.
 */
const { width, height } = Dimensions.get('window');

export const ESTIMATED_RECENT_ORDER_LIST_SIZE = { width, height: 142 };
/**
 * Does not depend on the window, unlike the other list sizes here.
 */
export const ESTIMATED_NOTIFICATIONS_LIST_SIZE = { width: 300, height: 800 };
/**
 * Five windows tall: a window height of 800 gives 4000.
 */
export const ESTIMATED_PRODUCTS_LIST_SIZE = { width, height: height * 5 };
export const ESTIMATED_ORDERS_LIST_V2_SIZE = { width, height };
export const ESTIMATED_GRID_BANNER_CAROUSEL_SIZE = { width, height: 285 };
/**
 * The height equals the item size of the same list above, but is written out separately, so
 * changing one leaves the other as it was.
 */
export const ESTIMATED_RECOMMENDATION_PRODUCTS_LIST_SIZE = { width, height: 410 };
export const ESTIMATED_RECOMMENDATION_LIST_SIZE = { width, height: 410 };
