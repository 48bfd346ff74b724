import { dialog } from '@/platform/dialog';
import { geolocation } from '@/platform/geolocation';
import { EMAIL_REGEX } from './constants';
import type { Customer, CustomerBank } from './types';

/** @public */
export const accentCharactersCheckRegexp = EMAIL_REGEX;

const differIn =
  <Details>(...fields: (keyof Details)[]) =>
  (stored?: Partial<Details> | null, edited?: Partial<Details> | null) =>
    !!stored && !!edited && fields.some((field) => stored[field] !== edited[field]);

/** @public */
export const hasCustomerFormChanges = differIn<Customer>('firstName', 'lastName', 'email');
/** @public */
export const hasCustomerBankFormChanges = differIn<CustomerBank>('accountName', 'accountNumber', 'bankName');

/** @public */
export async function requestLocationPermissionIOS() {
  await geolocation.requestPermission();
}

/**
 * Android's own prompt gives no reason, so the app gives it first.
 * @public
 */
export async function requestLocationPermissionAndroid() {
  if ((await geolocation.checkPermission()) !== 'denied') return;
  await new Promise<void>((onPress) =>
    dialog.alert('Location Permission', 'App needs access to your device location.', [
      { text: 'OK', onPress },
    ]),
  );
  await geolocation.requestPermission();
}
