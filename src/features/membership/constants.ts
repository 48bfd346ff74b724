// The fields of the business record that never go to analytics
export const KYC_ACCESS_TOKEN = 'accessToken';
export const KYC_CONTACT_NAME = 'contactName';
export const KYC_PHONE_NUMBER = 'phoneNumber';
