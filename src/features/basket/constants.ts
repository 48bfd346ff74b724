export enum UpdateBasketItemErrorTypes {
  QUANTITY_MORE_THAN_MAX_ALLOWED = 'QUANTITY_MORE_THAN_MAX_ALLOWED',
  INVALID_PRODUCT = 'INVALID_PRODUCT',
  INVALID_PRODUCT_QUANTITY = 'INVALID_PRODUCT_QUANTITY',
  INVALID_STORE_CODE = 'INVALID_STORE_CODE',
  OUTSIDE_OF_DELIVERY_ZONE = 'OUT_OF_DELIVERY_ZONE',
  INTERNAL_ERROR = '500',
  ITEMS_MORE_THAN_THRESHOLD = 'ITEMS_MORE_THAN_THRESHOLD',
}

export enum StockReservationErrorCodes {
  NO_ENOUGH_PRODUCTS = '00',
  EXPIRY = '30',
}

/** How a section of the basket is delivered. Not to be confused with the `DeliveryType` of a product in `product/types.ts`. */
export enum DeliveryType {
  ONE_DAY = 'ONE_DAY',
  FEW_DAYS = 'FEW_DAYS',
  BULKY = 'BULKY',
  ONE_PX = 'ONE_PX',
  PRE_ORDER = 'PRE_ORDER',
  TOVAK_FLEET = 'TOVAK_FLEET',
}

/** The maximum number of lines in a basket, unless the remote configuration sets another one. */
export const DEFAULT_BASKET_LIMIT = 260;
export const FREE_SHIPPING_FEE_PRICE = 70;
/** The retailer's standard delivery fee. Shown struck through next to a lower fee. */
export const ONE_P_INITIAL_SHIPPING_FEE = 99;
export const BASKET_ITEM_QUANTITY_CHANGE_DELAY = 500;
/** The minimum amount of alcohol in an order that contains alcohol, in litres. */
export const ALCOHOL_VOLUME_THRESHOLD = 10;
export const SECTIONS_LOADER_MOCK = [{ data: [1, 2, 3, 4, 5, 6, 7, 8, 9] }];
