import type { TextInputProps } from 'react-native';
import type { TextKey } from '@/localisation/textKey';
import { POSTAL_CODE_LENGTH, TAX_ID_LENGTH } from '../constants';
import type { AddressFormValues } from '../types';

export const EMPTY_ADDRESS_FORM: AddressFormValues = {
  businessName: '',
  contactFirstName: '',
  contactLastName: '',
  contactNumber: '',
  address: '',
  apartmentNumber: '',
  postalCode: '',
  province: '',
  district: '',
  subdistrict: '',
  taxId: '',
  useAsDefaultAddress: false,
  deliveryInstructions: '',
  email: '',
  latitude: '',
  longitude: '',
  user_latitude: '',
  user_longitude: '',
};

export const ADDRESS_INPUT_KEYS = Object.keys(EMPTY_ADDRESS_FORM) as (keyof AddressFormValues)[];

export type AddressInputSettings = { placeholder: TextKey; required?: boolean } & Pick<
  TextInputProps,
  'keyboardType' | 'maxLength' | 'autoCapitalize'
>;

const inputs = {
  contactFirstName: { placeholder: 'address.label.firstName', required: true },
  contactLastName: { placeholder: 'address.label.lastName', required: true },
  contactNumber: { placeholder: 'address.label.mobileNumber', keyboardType: 'phone-pad', required: true },
  email: { placeholder: 'address.label.email', keyboardType: 'email-address', autoCapitalize: 'none' },
  businessName: { placeholder: 'address.label.company' },
  taxId: { placeholder: 'address.label.taxIdOptional', keyboardType: 'numeric', maxLength: TAX_ID_LENGTH },
  address: { placeholder: 'address.label.address', required: true },
  apartmentNumber: { placeholder: 'address.label.apartment' },
  postalCode: {
    placeholder: 'address.label.zipCode',
    keyboardType: 'numeric',
    maxLength: POSTAL_CODE_LENGTH,
    required: true,
  },
  deliveryInstructions: { placeholder: 'address.label.deliveryInstructions' },
} satisfies Record<string, AddressInputSettings>;

export type AddressInputName = keyof typeof inputs;

/** The text fields of the address forms, in the order in which they are displayed. */
export const INPUT_MAPPING: Record<AddressInputName, AddressInputSettings> = inputs;
