// Unused. Instead, the account's web pages ask for phone numbers and codes, and each screen defines its own sizes.
export const PHONE_CODE_RESEND_TIMEOUT = 59;
export const ACCOUNT_INFO_PLACEHOLDER = '-';
export const SYNC_MEMBER_CARD_TIMER = 3000;
export const KEYBOARD_VERTICAL_OFFSET = 100;
export const IOS_FOOTER_STICKY_SPACE = 50;
export const ANDROID_FOOTER_STICKY_SPACE = 100;
export const ACCOUNT_THAI_PHONE_REGEX = /0[689]\d\s\d{3}\s\d{4}|^\+66\s+[689]\d\s+\d{3}\s+\d{4}/;
export const PHONE_OTP_REGEX = /(\d{6})/;
export const BANK_NUMBER_MASK = 'dddd-d-dddd-dddd-dddd';
