import { geolocation } from '@/platform/geolocation';
import { EMAIL_REGEX } from './constants';
import type { Customer, CustomerBank } from './types';

export const accentCharactersCheckRegexp = EMAIL_REGEX;

const differIn =
  <Details>(...fields: (keyof Details)[]) =>
  (stored?: Partial<Details> | null, edited?: Partial<Details> | null) =>
    !!stored && !!edited && fields.some((field) => stored[field] !== edited[field]);

export const hasCustomerFormChanges = differIn<Customer>('firstName', 'lastName', 'email');
export const hasCustomerBankFormChanges = differIn<CustomerBank>('accountName', 'accountNumber', 'bankName');

async function requestLocationPermission() {
  await geolocation.requestPermission();
}

export {
  requestLocationPermission as requestLocationPermissionAndroid,
  requestLocationPermission as requestLocationPermissionIOS,
};
