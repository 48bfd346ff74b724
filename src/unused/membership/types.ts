// A refused member id is told in a message: `membership/documents/memberIdSaga`.
export enum TMIDGenerateErrorType {
  USER_ALREADY_EXISTS_IN_SHOPIFY = 'User already exists in Shopify',
}
