import type { StoreArea } from '@/features/location/types';
import { inLanguage } from '@/localisation/language';
import { isENLocaleUsing } from '@/localisation/locale';
import { COUNTRIES } from '../constants';
import { maskThaiMobile, withoutBlanks } from '../masks';
import type { AddressInput, Area, FullMailingAddress, UserAddress } from '../types';
import { areaName } from './areas';

export const getValidCoordinate = (value: unknown) => (typeof value === 'number' && value) || 0;

export function convertAddressToFullMailingAddress(address: UserAddress): FullMailingAddress {
  const isEnglish = isENLocaleUsing();
  return {
    ...address,
    decodedAddressId: address.id,
    firstName: address.firstName ?? '',
    lastName: address.lastName ?? '',
    company: address.company ?? '',
    address1: address.address1 ?? '',
    address2: address.address2 ?? '',
    city: address.cityName || areaName(address.district, isEnglish) || '',
    province: areaName(address.province, isEnglish) ?? '',
    provinceLocale: address.province,
    provinceId: address.province?.id,
    zip: address.zip ?? '',
    country: address.country ?? '',
    phone: address.mobile ?? '',
    email: address.email ?? '',
    isDefault: !!address.isDefault,
    taxId: address.taxId ?? '',
    branchId: address.branchId ?? '',
    latitude: address.latitude ?? 0,
    longitude: address.longitude ?? 0,
    user_latitude: getValidCoordinate(address.user_latitude),
    user_longitude: getValidCoordinate(address.user_longitude),
  };
}

/**
 * The fields that together describe the place of an address. If the customer changes one of these fields, `withEdit` takes all
 * of them from the form.
 */
const PLACE: (keyof AddressInput)[] = [
  ...(['address1', 'zip', 'province_id', 'district_id', 'subDistrict_id'] as const),
  ...(['latitude', 'longitude', 'user_latitude', 'user_longitude'] as const),
];

/** Returns the stored address (`held`) with the customer's changes, which are the differences between `before` and `after`. */
export function withEdit(held: FullMailingAddress, before: AddressInput, after: AddressInput) {
  const stored = {
    ...held,
    ...{ province_id: held.provinceId, district_id: held.district?.id, subDistrict_id: held.subDistrict?.id },
    mobile: withoutBlanks(maskThaiMobile(held.phone)),
    country: after.country,
  };
  const isChanged = (name: keyof AddressInput) => after[name] !== before[name];
  const names = Object.keys(before) as (keyof AddressInput)[];
  const kept = names.filter((name) => !(PLACE.includes(name) ? PLACE.some(isChanged) : isChanged(name)));
  return { ...after, ...Object.fromEntries(kept.map((name) => [name, stored[name]])) };
}

/** Whether the service has stored the fields that were sent. A field that is undefined was not sent, so it is not compared. */
export function isStoredAs(
  held: FullMailingAddress,
  { province_id, district_id, subDistrict_id, country: _, ...fields }: AddressInput,
) {
  const areas = [held.provinceId, held.district?.id, held.subDistrict?.id];
  return (
    [province_id, district_id, subDistrict_id].every((id, level) => id === areas[level]) &&
    Object.entries(fields).every(
      ([name, value]) => value === undefined || (held[name as keyof typeof held] || '') === (value || ''),
    )
  );
}

export function sortAddressForDefaultFirst(
  addresses: FullMailingAddress[],
  chosen?: FullMailingAddress | null,
) {
  const first =
    chosen && addresses.find(({ decodedAddressId }) => decodedAddressId === chosen.decodedAddressId);
  return first ? [first, ...addresses.filter((address) => address !== first)] : addresses;
}

/** Copies only these three fields, because the service rejects an area with `__typename` or `status`. */
const namesOf = (area?: Area | null) =>
  area ? { id: area.id, nameTh: area.nameTh, nameEn: area.nameEn } : undefined;

/** Returns the shipping address for the checkout, or undefined if the address is in none of the `storeAreas`. */
export function getAddressInputFromUserAddress(
  address: FullMailingAddress | null | undefined,
  storeAreas: StoreArea[] | undefined,
  isEnglish: boolean,
  withLocales?: boolean,
) {
  const area = storeAreas?.find(({ z, s }) => z === address?.zip && s === address?.subDistrict?.nameTh);
  if (!address || !area) return undefined;

  const { id, firstName, lastName, address1, address2, company, city, province, country, phone, zip } =
    address;
  return {
    ...{ id, firstName, lastName, address1, address2, company, country, phone, zip },
    city: city || inLanguage(!isEnglish, area.de, area.d),
    province: province || inLanguage(!isEnglish, area.pe, area.p),
    provinceCode: area.pID,
    countryCode: '',
    latitude: address.latitude,
    longitude: address.longitude,
    userProvidedLatitude: address.user_latitude,
    userProvidedLongitude: address.user_longitude,
    subdistrict: areaName(address.subDistrict, isEnglish) ?? '',
    branchId: address.branchId ?? '',
    taxId: address.taxId ?? '',
    ...(withLocales && {
      provinceWithLocale: namesOf(address.provinceLocale),
      districtWithLocale: namesOf(address.district),
      subDistrictWithLocale: namesOf(address.subDistrict),
    }),
  };
}

export const getAddressStringForMap = (
  address?: string,
  postalCode?: string,
  province?: string,
  district?: string,
  subdistrict = '',
  compactSubdistrict = false,
) =>
  [
    address,
    compactSubdistrict ? withoutBlanks(subdistrict) : subdistrict,
    district,
    province,
    postalCode,
    COUNTRIES.THAILAND,
  ]
    .filter(Boolean)
    .join(', ')
    .replaceAll(' ', '+');
