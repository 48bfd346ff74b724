import type { AddressInput } from '@/features/account/types';

/** A new address in the area where `startShopping` delivers. */
export const STALL: AddressInput = {
  firstName: 'Nok',
  address1: '7 Market Lane',
  mobile: '0812345678',
  zip: '10240',
  province_id: '10',
  district_id: '1006',
  subDistrict_id: '100601',
  country: 'Thailand',
  isDefault: false,
  user_latitude: 13.7,
  user_longitude: 100.6,
};
