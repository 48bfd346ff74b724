export enum MembershipCardStatus {
  Active = 'Active',
  Inactive = 'Inactive',
  Submitted = 'Submitted',
  Verified = 'Verified',
  Cancelled = 'Cancelled',
  Deleted = 'Deleted',
  Completed = 'Completed',
}

/** The check, the sync and the points query each fill other optional fields. */
export type TovakMembership = {
  id: string;
  cardNumber: string;
  isDefault: boolean;
  isLinked: boolean;
  status?: MembershipCardStatus;
  vkaStatus?: string | null;
  alcoholExpiryDate?: string | null;
  isNew?: boolean;
  name?: string;
  nameTh?: string;
  isVkaRegistered?: boolean;
  isConsentsMigrated?: boolean;
  total_points?: number;
  expiringPoints?: { points: number } | null;
  businessType?: string | null;
  documentType?: string | null;
  alcoholOtpn?: string | boolean | null;
};

export type AccountLinkageState = {
  /** Cards were found and none is the default. */
  isToastVisible: boolean;
  isCheckingForExistingCards: boolean;
  cards: TovakMembership[];
  cardsWithPoints: TovakMembership[];
  isMembershipCardsReady: boolean;
  /** A sync has run and no default card was confirmed since. */
  isSyncCardTriggerd: boolean;
  /** When the last check began, in ISO 8601; empty when a check is due. */
  apiTriggeredDttm: string;
  userAlcoholExpiryDate?: string;
};

export enum BusinessStep {
  contactInfo = 'contactInfo',
  businessType = 'businessType',
  businessAdditionalDetails = 'businessAdditionalDetails',
  thankYou = 'thankYou',
}

export enum BusinessType {
  restaurantType = 'restaurantType',
  hotelType = 'hotelType',
  onlineOnlyType = 'onlineOnlyType',
  cateringType = 'cateringType',
  streetFoodType = 'streetFoodType',
  cafeType = 'cafeType',
  otherType = 'otherType',
  notBusinessType = 'notBusinessType',
}

/** The page within the step of additional details. */
export enum Page {
  page1 = 'page1',
  page2 = 'page2',
}

/** The options that open a free-text field. */
export enum InputAdditionalType {
  other = 'other',
  moreThanOne = 'moreThanOne',
}

/** `typeL…` are the chosen options, `additionalL…` the free texts beside them. */
export type BusinessDetails = Partial<Record<`${'type' | 'additional'}L${1 | 2 | 3 | 4}`, string>>;

export type Business = {
  /** Whose record this is. */
  accessToken?: string;
  step: BusinessStep;
  page: Page;
  /** True for a moment after the service accepted the record. */
  savedData: boolean;
  businessDetails: BusinessDetails;
  contactName: string;
  businessName: string;
  phoneNumber: string;
  businessType?: BusinessType;
  submit?: boolean;
};

export enum TMIDDocumentType {
  nationalId = 'NATIONAL_ID',
  passport = 'PASSPORT',
}

export enum GenderType {
  male = 'MALE',
  female = 'FEMALE',
}

/** The kinds of business document. */
export enum UploadingFile {
  PORPOR_20 = 'PORPOR_20',
  BUSINESS_LICENSE = 'BUSINESS_LICENSE',
  ALCOHOL_LICENSE = 'ALCOHOL_LICENSE',
  ID_DOCUMENT = 'ID_DOCUMENT',
  COMPANY_AFFI = 'COMPANY_AFFI',
}

export type StoredDocument = { key: string; documentType: UploadingFile };

/** `expiryDate` is DD/MM/YYYY. */
type AlcoholLicence = { licenseNumber?: string; expiryDate?: string };

export type DocumentRecordUpdate = AlcoholLicence & {
  name?: string;
  businessType?: string;
  alcoholOtpn?: boolean;
};
export type Outcome = { callback?: () => void; callbackFail?: () => void };

export type MemberIdInput = {
  documentType: TMIDDocumentType;
  documentNumber: string;
  name: string;
  surname: string;
  gender: GenderType;
  dob: string;
  mobile: string;
  address: string;
  province: string;
  district: string;
  subdistrict: string;
  zipCode: string;
  businessDocument?: (AlcoholLicence & { key: string; type: UploadingFile })[];
  callback?: () => void;
  /** In seconds. */
  timeToComplete: number;
  step: 1 | 2;
};

export type MemberIdState = {
  tmidGenerateInput?: MemberIdInput;
  uploadingFile?: UploadingFile;
  /** The customer has opted in to buying alcohol. */
  isLicenseVerificationPopupChecked?: boolean;
  authErrorType?: string;
};
