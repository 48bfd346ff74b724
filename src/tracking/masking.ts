import type { EventProperties } from './types';

const NONE = 'none';

const PERSONAL_MASKS = {
  firstName: NONE,
  lastName: NONE,
  description: NONE,
  default_address: { street: NONE },
};
export const ALL_MASKS = { email: NONE, phone: NONE, ...PERSONAL_MASKS };

/** A copy without personal values; e-mail and phone stay with the customer's consent. Empty values stay empty. */
export function maskProperties(dict: EventProperties | undefined, isConsenting: boolean) {
  if (!dict) return undefined;
  const masks = Object.entries(isConsenting ? PERSONAL_MASKS : ALL_MASKS).filter(([name]) => dict[name]);
  return { ...dict, ...Object.fromEntries(masks) };
}
