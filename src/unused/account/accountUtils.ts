// Unused. These functions compared form values and asked for the location permission. The forms and `platform/geolocation` do
// this now.
import { EMAIL_REGEX, THAI_PHONE_PREFIX } from '@/features/account/constants';
import { formatPhoneNumber, withoutBlanks } from '@/features/account/masks';
import type { Customer, CustomerBank } from '@/features/account/types';
import { dialog } from '@/platform/dialog';
import { geolocation } from '@/platform/geolocation';

export const accentCharactersCheckRegexp = EMAIL_REGEX;

const differIn =
  <Details>(...fields: (keyof Details)[]) =>
  (stored?: Partial<Details> | null, edited?: Partial<Details> | null) =>
    !!stored && !!edited && fields.some((field) => stored[field] !== edited[field]);

export const hasCustomerFormChanges = differIn<Customer>('firstName', 'lastName', 'email');
export const hasCustomerBankFormChanges = differIn<CustomerBank>('accountName', 'accountNumber', 'bankName');

export async function requestLocationPermissionIOS() {
  await geolocation.requestPermission();
}

/** Shows the reason before Android's own permission prompt, which gives no reason. */
export async function requestLocationPermissionAndroid() {
  if ((await geolocation.checkPermission()) !== 'denied') return;
  await new Promise<void>((onPress) =>
    dialog.alert('Location Permission', 'App needs access to your device location.', [
      { text: 'OK', onPress },
    ]),
  );
  await geolocation.requestPermission();
}

export function getPhoneWithCountryCode(phone: string | null | undefined, keepUnchanged?: boolean) {
  if (phone == null) return undefined;
  const bare = withoutBlanks(phone);
  return keepUnchanged || bare.includes(THAI_PHONE_PREFIX) ? bare : formatPhoneNumber(bare, true);
}
