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
  /** Only set if a web page in the app has sent the customer's data. */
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

/** The customer's data for the payment wallet. The wallet is linked if `accessToken` is set. */
export type TmwData = {
  phoneNumber?: string;
  thaiId?: string;
  accessToken?: string | null;
  accessTokenExpiryTime?: string;
  getTokenError?: string | null;
};

/** Text that the customer has typed but not saved yet. The keys of `values` are the names of the form's fields. */
export type Draft = { at: number; values: Record<string, unknown> };

export type AccountData = {
  /** The id token of the session. The customer is signed in if it is not empty. */
  accessToken: string | null;
  authToken: string | null;
  username?: string;
  email: string;
  /** Web pages may send a password with the customer's data. The app never uses or stores it. */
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
  /** The id of the customer who logged out last on this device, or 0 if their id was unknown. */
  loggedOutUserId?: string | 0;
  /** The unsaved text of each form. The keys are the names of the forms. */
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

/** An empty text means that there is no coordinate. */
type Coordinate = number | '';

export type AddressFormValues = {
  businessName: string;
  contactFirstName: string;
  contactLastName: string;
  contactNumber: string;
  address: string;
  apartmentNumber: string;
  postalCode: string;
  // The names of the areas, not their ids.
  province: string;
  district: string;
  subdistrict: string;
  taxId: string;
  useAsDefaultAddress: boolean;
  deliveryInstructions: string;
  email: string;
  // The position that the geocoder found
  latitude: Coordinate;
  longitude: Coordinate;
  // The position of the pin that the customer confirmed
  user_latitude: Coordinate;
  user_longitude: Coordinate;
};

export type SavedAddressForm = { values: Nullable<AddressFormValues>; isValid?: boolean };

/** The data that the user service needs to create or update an address. */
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

/** The districts of a postal code in one province. `id` is the postal code. */
export type ProvinceDistrict = { id: string; province: Area; districts: Area[] };
export type CurrentProvinceDistrict = Partial<ProvinceDistrict> & {
  provinces: Area[];
  /** The district to which `subDistricts` belongs. */
  districtId?: string;
  subDistricts: Area[];
};

/** The address to which the customer wants deliveries from now on. `subdistrict` is the Thai name. */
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
  /** The id of the address that the customer has chosen. Unlike `defaultAddress`, this id is still stored after a restart. */
  chosenId: string;
  provinceDistrictList: ProvinceDistrict[] | null;
  currentProvinceDistrict: CurrentProvinceDistrict | null;
  /** Whether addresses or areas are being loaded or saved. */
  addressesLoading: boolean;
  isShownAddressComponent: boolean;
};
