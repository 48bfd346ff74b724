// Unused. Instead, the account's web pages contain these fields, for the first step of creating a member id.
import type { KeyboardTypeOptions, ReturnKeyTypeOptions } from 'react-native';
import { TMIDDocumentType } from '@/features/membership/types';
import type { TextKey } from '@/localisation/textKey';

const keysOf = <Key extends string>(...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, key])) as { [Name in Key]: Name };

export const CREATE_TMID_GENERATION_KEYS = keysOf(
  'nationalId',
  'passportNumber',
  'name',
  'surname',
  'dob',
  'gender',
  'phoneNumber',
);

export const CREATE_TMID_GENERATION_ADDRESS_KEYS = keysOf(
  'address',
  'province',
  'district',
  'subdistrict',
  'zipCode',
);

export const CREATE_TMID_GENERATION_KEYS_FOR_ALCOHOL_BUSINESS = keysOf(
  'nationalId',
  'passportNumber',
  'businessName',
  'dob',
  'gender',
  'phoneNumber',
);

type Field = {
  required: true;
  placeholder?: TextKey;
  returnKeyType?: ReturnKeyTypeOptions;
  keyboardType?: KeyboardTypeOptions;
  /** The field is shown only for this kind of document. */
  documentType?: TMIDDocumentType;
};

const typed = (placeholder: TextKey, more?: Partial<Field>): Field => ({
  required: true,
  placeholder,
  returnKeyType: 'next',
  ...more,
});

export const CREATE_TMID_GENERATION_INPUT_MAPPING: Record<keyof typeof CREATE_TMID_GENERATION_KEYS, Field> = {
  nationalId: typed('TMIDGeneration.labels.nationalId', { documentType: TMIDDocumentType.nationalId }),
  passportNumber: typed('TMIDGeneration.labels.passportNumber', { documentType: TMIDDocumentType.passport }),
  name: typed('TMIDGeneration.labels.name'),
  surname: typed('TMIDGeneration.labels.surname'),
  phoneNumber: typed('TMIDGeneration.labels.mobileNumber', { keyboardType: 'phone-pad' }),
  dob: typed('TMIDGeneration.labels.dateFormat', { keyboardType: 'phone-pad' }),
  gender: { required: true },
};

const { surname: _surname, ...withoutSurname } = CREATE_TMID_GENERATION_INPUT_MAPPING;

export const CREATE_TMID_GENERATION_INPUT_MAPPING_FOR_BUSINESS = {
  ...withoutSurname,
  name: typed('TMIDGeneration.labels.businessName'),
};

export const CREATE_TMID_GENERATION_INPUT_ADDRESS_MAPPING: Record<
  keyof typeof CREATE_TMID_GENERATION_ADDRESS_KEYS,
  Field
> = {
  address: typed('TMIDGeneration.labels.address'),
  zipCode: typed('TMIDGeneration.labels.zipCode', { keyboardType: 'numeric', returnKeyType: 'done' }),
  province: typed('TMIDGeneration.labels.province'),
  district: typed('TMIDGeneration.labels.district'),
  subdistrict: typed('TMIDGeneration.labels.subDistrict'),
};

export const DocumentIdError = { VALID_DOCUMENT_ID_ERROR: 'Invalid document ID' } as const;
export const DOCUMENT_NUMBER_LENGTH = 13;
export const PASSPORT_NUMBER_LENGTH = 9;
export const DEFAULT_INPUT_MAX_LENGTH = 3000;
export const OFFSET_FOR_HIDE_LOGO = -150;
export const SAFE_AREA_DEFAULT_INSET_PD_BOTTOM = 34;
export const ACQUIRE_ACCOUNT_ATTRIBUTES_MODAL_TIMEOUT = 3500;
export const AUTO_CLOSE_UPDATE_ACCOUNT_SUCCESS_BOTTOM_SHEET = 3000;
