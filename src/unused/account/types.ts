// Unused. Instead, `features/orders/types` lists the payment methods, and customers change their details on the account's web
// pages.
export enum PaymentMethodEnum {
  IMBANK = 'IMBANK',
  POINT = 'POINT',
}

export enum CognitoUpdateCustomerDetailsResponse {
  Success = 'SUCCESS',
}
