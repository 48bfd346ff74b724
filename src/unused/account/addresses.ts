// Unused. Instead, the address book uses `addresses/formValues.ts` and `addresses/records.ts`.

import { fromBase64 } from '@/core/base64';
import { getDistrict, getProvince } from '@/features/account/addresses/areas';
import { COUNTRIES } from '@/features/account/constants';
import { withoutBlanks } from '@/features/account/masks';
import type { AddressFormValues, FullMailingAddress, ProvinceDistrict } from '@/features/account/types';

/** Converts the form's values to a mailing address for the storefront service. */
export function getUpdatedAddressForm(
  values: Partial<AddressFormValues>,
  entries?: ProvinceDistrict[] | null,
) {
  const zip = values.postalCode ?? '';
  return {
    address1: values.address ?? '',
    address2: values.apartmentNumber,
    company: values.businessName ?? '',
    firstName: values.contactFirstName ?? '',
    lastName: values.contactLastName ?? '',
    phone: withoutBlanks(values.contactNumber ?? ''),
    city: getDistrict(entries, zip, values.district, false) ?? values.district ?? '',
    zip,
    province: getProvince(entries, zip, true) ?? values.province ?? '',
    country: COUNTRIES.THAILAND,
  };
}

export function mergeAddressWithAdditionalFields<
  Address extends { id: string },
  Extra extends { id?: string },
>(addresses: Address[], extras: (Extra | null | undefined)[]) {
  const byId = new Map(extras.flatMap((extra) => (extra?.id ? [[extra.id, extra] as const] : [])));
  return addresses.map((address) => {
    const decodedAddressId = getAddressId(address.id);
    return { ...byId.get(decodedAddressId), ...address, decodedAddressId };
  });
}

export function getTaxBranchId(addresses: FullMailingAddress[], id: string) {
  const address = addresses.find(({ decodedAddressId }) => decodedAddressId === id);
  return { taxId: address?.taxId ?? '', branchId: address?.branchId ?? '' };
}

/** Returns the number inside an encoded id of the storefront service. */
export function getAddressId(encodedId?: string) {
  try {
    return fromBase64(encodedId ?? '').match(/\d+/)?.[0] ?? '';
  } catch {
    return '';
  }
}
