import type { TFunction } from 'i18next';
import { formSchema, matches, maxLength, minLength, textField, ticked } from '@/design/form/rules';
import type { CustomerBank } from '../types';

const MAX_NAME_CHAR = 32;
const MIN_NUMBER_CHAR = 8;
/** Also accepts the six characters between "Z" and "a", such as "_", because stored names may contain these characters. */
const ENGLISH_REGEX = /^[A-z\s]+$/;
const NUMBER_REGEX = /^[0-9]*$/;

export type BankValues = CustomerBank & { consent1?: boolean; consent2?: boolean };

export function bankAccountSchema(t: TFunction) {
  const tooLong = t('global.message.maxCharError', {
    input: t('bankInfo.label.accountName'),
    maximumChar: MAX_NAME_CHAR,
  });
  const invalidNumber = t('bankInfo.message.enterValidAccount');
  return formSchema({
    bankName: textField({ required: t('bankInfo.message.bankNameRequired'), trim: true }),
    accountName: textField({
      required: t('bankInfo.message.nameRequired'),
      trim: true,
      rules: [
        matches(ENGLISH_REGEX, t('bankInfo.message.onlyEnglishAllowed')),
        maxLength(MAX_NAME_CHAR, tooLong),
      ],
    }),
    accountNumber: textField({
      required: t('bankInfo.message.accountNumberRequired'),
      rules: [minLength(MIN_NUMBER_CHAR, invalidNumber), matches(NUMBER_REGEX, invalidNumber)],
    }),
  });
}

export const getBankInfoValidationSchema = (t: TFunction) =>
  bankAccountSchema(t).extend({ consent1: ticked(), consent2: ticked() });
