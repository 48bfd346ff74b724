import { storeFacade } from '@/core/storeFacade';
import { selectIsConsenting } from './selectors';
import type { EventProperties } from './types';

const NONE = 'none';

export const ALL_MASKS = {
  email: NONE,
  phone: NONE,
  firstName: NONE,
  lastName: NONE,
  description: NONE,
  default_address: { street: NONE },
};

/** Fields whose values are never sent, with all the names that they have in records and forms. */
const PERSONAL = new Set([
  'firstName',
  'lastName',
  'contactFirstName',
  'contactLastName',
  'surname',
  'description',
  'address',
  'address1',
  'address2',
  'apartmentNumber',
  'deliveryInstructions',
  'taxId',
  'documentNumber',
  'dob',
]);

/** Fields whose values are sent only with the customer's consent. */
const WITH_CONSENT = new Set([
  'email',
  'phone',
  'mobile',
  'contactNumber',
  'phoneNumber',
  'contactName',
  'businessName',
  'company',
  'displayName',
  'username',
  'latitude',
  'longitude',
  'user_latitude',
  'user_longitude',
  'lat',
  'lng',
  // `googleUrl` and `googleResponse` contain the street that the customer searched for.
  'googleUrl',
  'googleResponse',
]);

const CONTACT_FIELDS = ['email', 'phone', 'mobile'];
/** The only fields of a delivery address that do not identify a person. */
const AREA_FIELDS = [
  'id',
  'zip',
  'city',
  'cityName',
  'subDistrict',
  'district',
  'province',
  'provinceId',
  'provinceLocale',
  'country',
  'isDefault',
];

const isRecord = (value: unknown): value is EventProperties =>
  Object.prototype.toString.call(value) === '[object Object]';

function readJson(text: string): unknown {
  if (!/^\s*[[{]/.test(text)) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const maskAddress = (address: EventProperties, isConsenting: boolean) =>
  Object.fromEntries(
    Object.entries(address).map(([name, value]) => {
      const stays = !value || AREA_FIELDS.includes(name) || (isConsenting && CONTACT_FIELDS.includes(name));
      return [name, stays ? value : NONE];
    }),
  );

/** Masks the content of an array, an object or a JSON text. Returns undefined for all other values. */
function maskInside(value: unknown, isConsenting: boolean): unknown {
  if (Array.isArray(value)) return value.map((item) => maskInside(item, isConsenting) ?? item);
  if (isRecord(value)) return maskProperties(value, isConsenting);
  const read = typeof value === 'string' ? readJson(value) : undefined;
  return read === undefined ? undefined : JSON.stringify(maskInside(read, isConsenting));
}

function maskValue(name: string, value: unknown, isConsenting: boolean): unknown {
  if (!value) return value;
  if (name === 'default_address') return ALL_MASKS.default_address;
  if (name === 'shippingAddress' && isRecord(value)) return maskAddress(value, isConsenting);
  if (!isConsenting && WITH_CONSENT.has(name)) return NONE;
  return maskInside(value, isConsenting) ?? (PERSONAL.has(name) ? NONE : value);
}

/** Returns a copy in which personal values are masked at every depth. The fields stay, and empty values stay empty. */
export const maskProperties = (dict: EventProperties, isConsenting: boolean): EventProperties =>
  Object.fromEntries(
    Object.entries(dict).map(([name, value]) => [name, maskValue(name, value, isConsenting)]),
  );

/**
 * Masks the values that the customer does not allow to be sent. Call `asConsented` for all data that is sent to analytics or
 * crash reports.
 */
export function asConsented(dict: EventProperties) {
  const state = storeFacade.getState();
  return maskProperties(dict, state !== undefined && selectIsConsenting(state));
}
