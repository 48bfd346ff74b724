/** The products-list page has a protocol of its own, without a status. */
export const NATIVE_MESSAGE_TYPE = {
  updateBasketPreview: 'UPDATE_BASKET_PREVIEW',
  promotionsFetched: 'PROMOTIONS_FETCHED',
} as const;

export const WEBVIEW_MESSAGE_TYPE = {
  showProductDetails: 'SHOW_PRODUCT_DETAILS',
  productsFetched: 'PRODUCTS_FETCHED',
} as const;
