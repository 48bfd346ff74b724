export enum AuthType {
  LOGIN = 'LOGIN',
  SIGN_UP = 'SIGN_UP',
  UPDATE_PASSWORD = 'UPDATE_PASSWORD',
  FORGOT_PASSWORD = 'FORGOT_PASSWORD',
  UPDATE_EMAIL_ACCOUNT = 'UPDATE_EMAIL_ACCOUNT',
  UPDATE_PHONE_ACCOUNT = 'UPDATE_PHONE_ACCOUNT',
  RESET_PASSWORD = 'RESET_PASSWORD',
  ACQUIRE_USER_EMAIL_OR_PHONE = 'ACQUIRE_USER_EMAIL_OR_PHONE',
}

export enum UserRefundPreferenceEnum {
  POINT = 'POINT',
  BANK_TRANSFER = 'BANK_TRANSFER',
}

export type CustomerType = { id: number | string; code: string; nameEn: string; nameTh: string };

export type Customer = {
  id: string;
  tovakUserId?: string | null;
  cognitoUserId: string;
  firstName?: string | null;
  lastName?: string | null;
  displayName?: string | null;
  email?: string | null;
  mobile?: string | null;
  /** Only in a record that a web page sent. */
  phone?: string | null;
  status?: string | null;
  referrerCode?: string | null;
  isPinDropOnboard?: boolean | null;
  isTovakClickUser?: boolean | null;
  customerType?: CustomerType | null;
  isFRCustomer?: boolean | null;
  refundPreference?: UserRefundPreferenceEnum | null;
  locale?: string | null;
  segments?: string[] | null;
};

export type CustomerBank = { accountNumber: string; accountName: string; bankName: string };
export type RefundPreference = CustomerBank & { refundPreference: UserRefundPreferenceEnum };

/** The link to the payment wallet; it counts as linked while it has an access token. */
export type TmwData = {
  phoneNumber?: string;
  thaiId?: string;
  accessToken?: string;
  accessTokenExpiryTime?: string;
  getTokenError?: boolean;
};

export type AccountData = {
  /** The session's id token. Not empty means signed in. */
  accessToken: string | null;
  authToken: string | null;
  username?: string;
  email: string;
  /** May come with a web page's message. Nothing reads it and it is never stored. */
  password: string;
  customerId?: string;
  customerIdV2?: string;
  customer?: Customer;
  customerBank?: CustomerBank;
  isTovakClickUser: boolean;
  isOnboarded: boolean;
  isCreatedAccFromCheckoutFlow: boolean;
  customerType?: CustomerType | null;
  refundPreference?: RefundPreference;
  tmwData?: TmwData;
  isTmwDataLoading: boolean;
  /** Who logged out last on this device; 0 when no id was held. */
  loggedOutUserId?: string | 0;
};

export type Area = { id: string; nameEn: string; nameTh: string };

export type FullMailingAddress = {
  id: string;
  decodedAddressId: string;
  firstName: string;
  lastName: string;
  company: string;
  address1: string;
  address2: string;
  city: string;
  cityName?: string | null;
  subDistrict?: Area | null;
  district?: Area | null;
  province: string;
  provinceId?: string;
  provinceLocale?: Area | null;
  zip: string;
  country: string;
  mobile?: string | null;
  phone: string;
  email: string;
  deliveryInstructions?: string | null;
  isDefault: boolean;
  taxId: string;
  branchId: string;
  latitude: number;
  longitude: number;
  user_latitude: number;
  user_longitude: number;
};

export type SavedAddressForm = { values: Record<string, string | number | boolean>; isValid?: boolean };
export type AddressInput = Record<string, string | number | boolean | undefined>;

/** One for each postal code and province; its `id` is the postal code. */
export type ProvinceDistrict = { id: string; province: Area; districts: Area[] };
export type CurrentProvinceDistrict = ProvinceDistrict & { provinces: Area[]; subDistricts: Area[] };

export type AddressState = {
  addresses: FullMailingAddress[];
  addressForm?: SavedAddressForm;
  defaultAddress: FullMailingAddress | null;
  addressSaved: boolean;
  showAddressFormDiscardModal?: boolean;
  provinceDistrictList: ProvinceDistrict[] | null;
  currentProvinceDistrict: CurrentProvinceDistrict | null;
  addressesLoading: boolean;
  isShownAddressComponent: boolean;
};
