// Unused. Customers change their details on the account's web pages, so the app does not need these values.
export enum PaymentMethodEnum {
  IMBANK = 'IMBANK',
  POINT = 'POINT',
}

export enum CognitoUpdateCustomerDetailsResponse {
  Success = 'SUCCESS',
}
