// Unused. Instead, `memberIdSaga` recognises refusals by the texts in `DocumentTypeError`.
export enum TMIDGenerateErrorType {
  USER_ALREADY_EXISTS_IN_SHOPIFY = 'User already exists in Shopify',
}
