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
  alcoholOtpn?: boolean | null;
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

/** A finished record that the service has not answered yet, as it goes out. It is kept until then. */
export type UnsentBusiness = {
  customerId?: string;
  userKyc: string;
  /** What the service held when the record was finished, if that is known. */
  replaces?: string;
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

export enum TMIDCustomerType {
  individual = 'INDIVIDUAL',
  company = 'COMPANY',
}

export enum DocumentStatusType {
  UNDER_REVIEW = 'UNDER_REVIEW',
  VERIFIED = 'VERIFIED',
  REJECTED = 'REJECTED',
  EXPIRED = 'EXPIRED',
  EXPIRE_SOON = 'EXPIRE_SOON',
  DRAFT = 'DRAFT',
}

/** How the user service refuses an identity document that has a card already. */
export enum DocumentTypeError {
  THIS_PASSPORT_ALREADY_EXISTS = 'This PASSPORT, already exists',
  THIS_NATIONAL_ID_ALREADY_EXISTS = 'This NATIONAL_ID, already exists',
}

export type StoredDocument = { key: string; documentType: UploadingFile };

/** The last three fields come only while the alcohol flag is on. */
export type UserDocument = StoredDocument & {
  id: string;
  status: DocumentStatusType | null;
  licenseNumber?: string | null;
  expiryDate?: string | null;
  comments?: string | null;
};

/** Without a `status` the file was refused, and `message` may say why. */
export type UploadFileResponse = { status?: unknown; data?: { key?: string }; message?: string };

export type UploadResult = { answer?: UploadFileResponse; error?: string };

/** `expiryDate` is ISO 8601 in an update, and DD/MM/YYYY in a member-id input. */
type AlcoholLicence = { licenseNumber?: string; expiryDate?: string };

export type DocumentRecordUpdate = AlcoholLicence & {
  name?: string;
  businessType?: string;
  alcoholOtpn?: boolean;
};

export type MemberIdentity = {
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
};

export type MemberIdInput = Partial<MemberIdentity> & {
  businessDocument?: (AlcoholLicence & { key: string; type: UploadingFile })[];
  /** In seconds. */
  timeToComplete: number;
  step: 1 | 2;
};

export type MemberIdState = {
  /** All that the customer has handed in; null when that is not known. */
  documents: UserDocument[] | null;
  tmidGenerateInput?: MemberIdInput;
  /** Of several uploads at a time, the one that began last. */
  uploadingFile?: UploadingFile;
  /** The customer has opted in to buying alcohol. */
  isLicenseVerificationPopupChecked?: boolean;
  authErrorType?: string;
};
