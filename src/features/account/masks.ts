import {
  PHONE_NUMBER_MASK,
  THAI_NATIONAL_ID_MASK,
  THAI_PHONE_NUMBER_WITH_PLUS_MASK,
  THAI_PHONE_PREFIX,
} from './constants';

const SLOTS: Record<string, RegExp> = { d: /\d/, '+': /\+/ };

function fitToMask(text: string, mask: string) {
  let fitted = '';
  let read = 0;
  while (read < text.length && fitted.length < mask.length) {
    const place = mask.charAt(fitted.length);
    const character = text.charAt(read);
    const slot = SLOTS[place];
    if (!slot) fitted += place;
    else if (slot.test(character)) fitted += character;
    if (slot || character === place) read += 1;
  }
  return fitted;
}

export const getFormattedPhoneNumber = (text?: string | null) =>
  fitToMask(text ?? '', text?.includes('+') ? THAI_PHONE_NUMBER_WITH_PLUS_MASK : PHONE_NUMBER_MASK);

export const getFormattedThaiNationalID = (text?: string | null) =>
  fitToMask(text ?? '', THAI_NATIONAL_ID_MASK);

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

export function formatPhoneNumber(phone: string | null | undefined, toInternational: boolean) {
  if (phone == null) return undefined;
  return toInternational
    ? withoutBlanks(phone).replace(/^0/, THAI_PHONE_PREFIX)
    : phone.replace(THAI_PHONE_PREFIX, '0');
}

/** Formats a mobile number as the Thai forms expect it, whether or not it is in the international form. */
export const maskThaiMobile = (phone: string | null | undefined) =>
  getFormattedPhoneNumber(formatPhoneNumber(phone, false));
