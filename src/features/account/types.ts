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

export enum AddressAction {
  CREATE = 'create',
  UPDATE = 'update',
  DELETE = 'delete',
}

export enum TmwApiError {
  INVALID_REFRESH_TOKEN = 'ERROR.INVALID_REFRESH_TOKEN',
  NO_TOKEN = 'NO_TOKEN',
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
  accessToken?: string | null;
  accessTokenExpiryTime?: string;
  getTokenError?: string | null;
};

/** What the customer has typed and not saved yet, by the names of its fields. */
export type Draft = { at: number; values: Record<string, unknown> };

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
  /** By the names of their forms. */
  drafts: Record<string, Draft>;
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

type Nullable<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** An address as the user service sends it. */
export type UserAddress = { id: string } & Nullable<
  Omit<
    FullMailingAddress,
    'id' | 'decodedAddressId' | 'city' | 'province' | 'provinceId' | 'provinceLocale' | 'phone'
  > & {
    province: Area;
  }
>;

/** Empty when there is none. */
type Coordinate = number | '';

export type AddressFormValues = {
  businessName: string;
  contactFirstName: string;
  contactLastName: string;
  contactNumber: string;
  address: string;
  apartmentNumber: string;
  postalCode: string;
  // These three hold names, not ids.
  province: string;
  district: string;
  subdistrict: string;
  taxId: string;
  useAsDefaultAddress: boolean;
  deliveryInstructions: string;
  email: string;
  // Where the geocoder found the address
  latitude: Coordinate;
  longitude: Coordinate;
  // The pin that the customer confirmed
  user_latitude: Coordinate;
  user_longitude: Coordinate;
};

export type SavedAddressForm = { values: Nullable<AddressFormValues>; isValid?: boolean };

/** What the user service takes to create or update an address. */
export type AddressInput = Partial<
  Pick<
    FullMailingAddress,
    'firstName' | 'lastName' | 'address1' | 'address2' | 'company' | 'email' | 'taxId' | 'zip'
  >
> & {
  mobile?: string;
  province_id: string;
  district_id: string;
  subDistrict_id: string;
  country: string;
  isDefault: boolean;
  deliveryInstructions?: string;
  latitude?: number;
  longitude?: number;
  user_latitude: number;
  user_longitude: number;
};

/** One for each postal code and province; its `id` is the postal code. */
export type ProvinceDistrict = { id: string; province: Area; districts: Area[] };
export type CurrentProvinceDistrict = Partial<ProvinceDistrict> & {
  provinces: Area[];
  /** The district whose sub-districts these are. */
  districtId?: string;
  subDistricts: Area[];
};

/** Where the customer wants the goods from now on. `subdistrict` is the Thai name. */
export type AddressChoice = {
  newZipCode: number;
  subdistrict: string;
  addressId: string;
  isCreatingNew: boolean;
  isSwitching: boolean;
};

export type AddressState = {
  addresses: FullMailingAddress[];
  addressForm?: SavedAddressForm;
  defaultAddress: FullMailingAddress | null;
  /** The id of the chosen address, which alone outlasts the app's end. */
  chosenId: string;
  provinceDistrictList: ProvinceDistrict[] | null;
  currentProvinceDistrict: CurrentProvinceDistrict | null;
  /** Something of the addresses or their areas is on its way. */
  addressesLoading: boolean;
  isShownAddressComponent: boolean;
};
