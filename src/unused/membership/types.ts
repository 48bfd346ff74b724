// Unused. If a member id is refused, `membership/documents/memberIdSaga` shows a message.
export enum TMIDGenerateErrorType {
  USER_ALREADY_EXISTS_IN_SHOPIFY = 'User already exists in Shopify',
}
