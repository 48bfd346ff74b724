// The account's web pages change the customer's details.
export enum PaymentMethodEnum {
  IMBANK = 'IMBANK',
  POINT = 'POINT',
}

export enum CognitoUpdateCustomerDetailsResponse {
  Success = 'SUCCESS',
}
