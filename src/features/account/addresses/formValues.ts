import { COUNTRIES } from '../constants';
import { maskThaiMobile, withoutBlanks } from '../masks';
import type { AddressFormValues, AddressInput, SavedAddressForm } from '../types';
import { ADDRESS_INPUT_KEYS, EMPTY_ADDRESS_FORM } from './constants';
import { getValidCoordinate } from './records';

export function getAddressFormValues(
  saved?: SavedAddressForm,
  defaultPostalCode?: string | number,
): AddressFormValues {
  const defaults = { ...EMPTY_ADDRESS_FORM, postalCode: String(defaultPostalCode ?? '') };
  const values = Object.fromEntries(
    ADDRESS_INPUT_KEYS.map((key) => [key, saved?.values[key] ?? defaults[key]]),
  );
  return { ...defaults, ...values, contactNumber: maskThaiMobile(saved?.values.contactNumber) };
}

const MANDATORY = [
  'contactFirstName',
  'contactLastName',
  'address',
  'postalCode',
  'province',
  'district',
  'contactNumber',
] as const;
const PICKED = ['province', 'district', 'subdistrict'] as const;

/**
 * Whether the form can be saved. Ignores the errors of area fields that have a value, because these errors are from before the
 * app filled the fields.
 */
export const getAddressFormValuesIsValid = (values: AddressFormValues, errors: Record<string, unknown>) =>
  MANDATORY.every((key) => values[key]) &&
  Object.keys(errors).every((faulty) => PICKED.some((key) => key === faulty && values[key]));

export const getUpdatedAddressFormForUserService = (
  values: Partial<AddressFormValues>,
  provinceId: string,
  districtId: string,
  subDistrictId: string,
): AddressInput => ({
  firstName: values.contactFirstName?.trim(),
  lastName: values.contactLastName?.trim(),
  address1: values.address?.trim(),
  address2: values.apartmentNumber?.trim(),
  company: values.businessName?.trim(),
  mobile: values.contactNumber && withoutBlanks(values.contactNumber),
  email: values.email?.trim(),
  province_id: provinceId.trim(),
  district_id: districtId.trim(),
  subDistrict_id: subDistrictId.trim(),
  taxId: values.taxId?.trim(),
  zip: values.postalCode?.trim(),
  country: COUNTRIES.THAILAND,
  isDefault: !!values.useAsDefaultAddress,
  deliveryInstructions: values.deliveryInstructions?.trim(),
  // The service accepts a number or undefined, but not the empty text that the form uses.
  latitude: values.latitude === '' ? undefined : values.latitude,
  longitude: values.longitude === '' ? undefined : values.longitude,
  user_latitude: getValidCoordinate(values.user_latitude),
  user_longitude: getValidCoordinate(values.user_longitude),
});
