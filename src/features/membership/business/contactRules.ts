import type { TFunction } from 'i18next';
import { formSchema, matches, minLength, textField } from '@/design/form/rules';
import { MIN_PHONE_CHAR } from '@/features/account/constants';

export const MAX_CONTACT_PHONE_CHAR = 10;

/** Matches a phone number: groups of digits, of which the last two have three or four digits each. */
const PHONE_PATTERN = /^(\d{2,4}[ -]*)*?\d{3,4}[ -]*\d{3,4}$/;

export function contactSchema(t: TFunction) {
  const invalid = t('business.contactInfoStep.validation.phoneNumber');
  return formSchema({
    contactName: textField({ required: t('global.required') }),
    phoneNumber: textField({ rules: [minLength(MIN_PHONE_CHAR, invalid), matches(PHONE_PATTERN, invalid)] }),
  });
}
