import type { EventProperties } from './types';

const NONE = 'none';

const PERSONAL_MASKS = {
  firstName: NONE,
  lastName: NONE,
  description: NONE,
  default_address: { street: NONE },
};
export const ALL_MASKS = { email: NONE, phone: NONE, ...PERSONAL_MASKS };

const CONTACT_FIELDS = ['email', 'phone', 'mobile'];
/** Of an address only these say nothing about a person. */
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

const maskAddress = (address: object, isConsenting: boolean) =>
  Object.fromEntries(
    Object.entries(address).map(([name, value]) => {
      const stays = !value || AREA_FIELDS.includes(name) || (isConsenting && CONTACT_FIELDS.includes(name));
      return [name, stays ? value : NONE];
    }),
  );

/** A copy without personal values; e-mail and phone stay with the customer's consent. Empty values stay empty. */
export function maskProperties(dict: EventProperties | undefined, isConsenting: boolean) {
  if (!dict) return undefined;
  const masks = Object.entries(isConsenting ? PERSONAL_MASKS : ALL_MASKS).filter(([name]) => dict[name]);
  const shippingAddress = dict.shippingAddress && maskAddress(dict.shippingAddress, isConsenting);
  return { ...dict, ...Object.fromEntries(masks), ...(shippingAddress ? { shippingAddress } : undefined) };
}
