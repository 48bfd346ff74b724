export const MAX_INPUT_CHAR = 255;
/** The length of a formatted mobile number, such as "081 234 5678". */
export const MAX_PHONE_CHAR = 12;
export const ADDRESS_FORM_MAX_PHONE_CHAR = 10;
export const MIN_PHONE_CHAR = 9;
/** The length of a formatted national id, such as "1 2345 67890 12 3". */
export const MAX_THAI_ID_CHAR = 17;
export const TAX_ID_LENGTH = 13;
export const POSTAL_CODE_LENGTH = 5;
export const THAI_PHONE_PREFIX = '+66';
export const COUNTRIES = { THAILAND: 'Thailand' } as const;

export const DIGITAL_CARD_BAR_CODE_FORMAT = 'CODE128';
export const DEFAULT_DIGITAL_NAME = 'XXXXXX';
export const DEFAULT_MEMBER_SINCE = 'XX/XX';
// The names of two properties of a card. The digital card shows the card holder only if the card has both properties.
export const cardName = 'cardName';
export const memberSince = 'memberSince';

export const bangkokCoordinates = {
  latitude: 13.724381,
  longitude: 100.3034483,
  latitudeDelta: 0.001,
  longitudeDelta: 0.001,
};

export const PHONE_REGEX_WITH_PASTE_ENABLED = /^(0[689]\d)\s?(\d{3})\s?(\d{4})$/;
export const THAI_ADDRESS_PHONE_REGEX = /0\d\d\s\d{3}\s\d{3,4}|^\+66\s+\d{2}\s+\d{3}\s+\d{3,4}/;
export const THAI_NATIONAL_ID_REGEX =
  /\d\s\d{4}\s\d{5}\s\d{2}\s\d|\d{5}\s\d{5}\s\d{2}\s?\d|\d-?\d{4}-?\d{5}-?\d{2}-?\d/;
export const THAI_ADDRESS_TAX_ID_REGEX = /^\d{10}$|\d{13}$/;
export const TEXT_CONTAINS_URL_REGEX = /(https?|ftp|file):\/\/|www\.|ftp\./i;
/** Tested on each keystroke. Each repeated group starts with a separator, which prevents slow backtracking. */
export const EMAIL_REGEX = /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w{2,3}$/;

// In these masks, "d" stands for a digit and "+" for a plus sign. All other characters are inserted automatically.
export const PHONE_NUMBER_MASK = 'ddd ddd dddd';
export const THAI_PHONE_NUMBER_WITH_PLUS_MASK = '+dd dd ddd dddd';
export const THAI_NATIONAL_ID_MASK = 'd dddd ddddd dd d';

export const LANGUAGE_KEYS = { TH: 'nameTh', EN: 'nameEn' } as const;
