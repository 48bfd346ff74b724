// Unused. Instead, the app uses the error codes in `VoucherValidationErrorCode`.
export enum UpdateBasketV4ErrorTypes {
  PRODUCT_QUANTITY_LIMIT = '11',
}

export enum BasketStatus {
  ACTIVE = 0,
  INACTIVE = 1,
  ABANDONED = 2,
}

export const FEE_BANNER_PROGRESS_BAR_DELAY = 200;
