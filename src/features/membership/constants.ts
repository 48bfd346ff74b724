// Analytics events never contain these fields of the business record.
export const KYC_ACCESS_TOKEN = 'accessToken';
export const KYC_CONTACT_NAME = 'contactName';
export const KYC_PHONE_NUMBER = 'phoneNumber';
