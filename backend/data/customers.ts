/**
 * Provides the sample accounts and derives the general `Customer` type from them, so a field added
 * to the samples also becomes part of the type. Because of `as const`, the values written in the
 * samples have literal types. The details listed here differ from person to person and are
 * therefore widened to `string`; without that, a new account could only reuse the samples' ids and
 * names. Other fields keep their sample types, so `segments` must be exactly ['horeca'] or
 * ['cafe'].
 */
type OwnDetail =
  | 'id'
  | 'tovakUserId'
  | 'cognitoUserId'
  | 'firstName'
  | 'lastName'
  | 'displayName'
  | 'email'
  | 'mobile'
  | 'locale';

/** A customer: one of the sample accounts below, or an account created on the registration page. */
export type Customer = Omit<(typeof customers)[number], OwnDetail> & Record<OwnDetail, string>;

/**
 * Accounts refer to these objects directly, so accounts of the same type would share one object.
 */
const businessTypes = {
  restaurant: { id: 1, code: '221', nameEn: 'Restaurant', nameTh: 'ร้านอาหาร' },
  cafe: { id: 2, code: '264', nameEn: 'Coffee shop', nameTh: 'ร้านกาแฟ' },
  hotel: { id: 3, code: '211', nameEn: 'Hotel', nameTh: 'โรงแรม' },
};

/**
 * Spread first in each account, so that a field written later wins: account 1003 sets
 * `isFRCustomer` to true this way.
 */
const common = {
  status: 'ACTIVE',
  referrerCode: null,
  isPinDropOnboard: true,
  isTovakClickUser: false,
  isFRCustomer: false,
  refundPreference: null,
};

/** The sample accounts. The sign-in page offers them, and they have no passwords. */
export const customers = [
  {
    ...common,
    id: '1001',
    tovakUserId: 'TQ-1001',
    cognitoUserId: '7d3f6c1e-52a4-4b8e-9c07-1a2b3c4d1001',
    firstName: 'Malee',
    lastName: 'Srisuk',
    displayName: "Malee's Kitchen",
    email: 'malee@example.com',
    mobile: '0800001001',
    customerType: businessTypes.restaurant,
    locale: 'EN',
    segments: ['horeca'],
  },
  {
    ...common,
    id: '1002',
    tovakUserId: 'TQ-1002',
    cognitoUserId: '7d3f6c1e-52a4-4b8e-9c07-1a2b3c4d1002',
    firstName: 'สมชาย',
    lastName: 'ใจดี',
    displayName: 'กาแฟริมคลอง',
    email: 'somchai@example.com',
    mobile: '0800001002',
    customerType: businessTypes.cafe,
    locale: 'TH',
    segments: ['cafe'],
  },
  {
    ...common,
    id: '1003',
    tovakUserId: 'TQ-1003',
    cognitoUserId: '7d3f6c1e-52a4-4b8e-9c07-1a2b3c4d1003',
    firstName: 'Anan',
    lastName: 'Wongsa',
    displayName: 'Riverside Guesthouse',
    email: 'anan@example.com',
    mobile: '0800001003',
    customerType: businessTypes.hotel,
    isFRCustomer: true,
    locale: 'EN',
    segments: ['horeca'],
  },
] as const;
