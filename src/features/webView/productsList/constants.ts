/** The types of the messages that the app sends to the products-list page. */
export const NATIVE_MESSAGE_TYPE = {
  updateBasketPreview: 'UPDATE_BASKET_PREVIEW',
  promotionsFetched: 'PROMOTIONS_FETCHED',
} as const;

export const WEBVIEW_MESSAGE_TYPE = {
  showProductDetails: 'SHOW_PRODUCT_DETAILS',
  productsFetched: 'PRODUCTS_FETCHED',
} as const;
