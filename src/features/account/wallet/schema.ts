import type { TFunction } from 'i18next';
import { formSchema, matches, maxLength, minLength, textField } from '@/design/form/rules';
import {
  MAX_PHONE_CHAR,
  MAX_THAI_ID_CHAR,
  THAI_ADDRESS_PHONE_REGEX,
  THAI_NATIONAL_ID_REGEX,
} from '../constants';

export const TmwInputType = { phoneNumber: 'phoneNumber', thaiId: 'thaiId' } as const;

export function registrationSchema(t: TFunction) {
  const masked = (pattern: RegExp, length: number, message: string) =>
    textField({
      trim: true,
      required: t('account.message.fieldIsMandatory'),
      rules: [matches(pattern, message), minLength(length, message), maxLength(length, message)],
    });
  return formSchema({
    phoneNumber: masked(THAI_ADDRESS_PHONE_REGEX, MAX_PHONE_CHAR, t('account.message.enterValidPhone')),
    thaiId: masked(THAI_NATIONAL_ID_REGEX, MAX_THAI_ID_CHAR, t('account.message.enterValidThaiId')),
  });
}
