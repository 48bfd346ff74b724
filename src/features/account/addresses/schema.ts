import type { TFunction } from 'i18next';
import { formSchema, matches, maxLength, minLength, must, textField } from '@/design/form/rules';
import type { TextKey } from '@/localisation/textKey';
import {
  EMAIL_REGEX,
  MAX_INPUT_CHAR,
  MIN_PHONE_CHAR,
  PHONE_REGEX_WITH_PASTE_ENABLED,
  TEXT_CONTAINS_URL_REGEX,
  THAI_ADDRESS_TAX_ID_REGEX,
} from '../constants';

export function applyAddressValidationSchema(t: TFunction) {
  const required = t('account.message.fieldIsMandatory');
  const invalidPhone = t('account.message.enterValidPhone');
  const notTooLong = (label: TextKey) =>
    maxLength(
      MAX_INPUT_CHAR,
      t('global.message.maxCharError', { input: t(label), maximumChar: MAX_INPUT_CHAR }),
    );
  const noUrl = must((text) => !TEXT_CONTAINS_URL_REGEX.test(text), t('account.message.urlNotAllowed'));

  return formSchema({
    businessName: textField({ trim: true, rules: [notTooLong('address.label.businessName')] }),
    contactFirstName: textField({
      required,
      trim: true,
      rules: [notTooLong('address.label.contactFirstName')],
    }),
    contactLastName: textField({
      required,
      trim: true,
      rules: [notTooLong('address.label.contactLastName')],
    }),
    contactNumber: textField({
      required,
      trim: true,
      rules: [minLength(MIN_PHONE_CHAR, invalidPhone), matches(PHONE_REGEX_WITH_PASTE_ENABLED, invalidPhone)],
    }),
    address: textField({ required, trim: true, rules: [notTooLong('address.label.address'), noUrl] }),
    apartmentNumber: textField({ trim: true, rules: [notTooLong('address.label.apartmentNumber')] }),
    postalCode: textField({ required, rules: [matches(/[0-9]{5}/, t('address.message.invalidPostalCode'))] }),
    province: textField({ required }),
    district: textField({ required }),
    subdistrict: textField({ required }),
    taxId: textField({
      trim: true,
      rules: [matches(THAI_ADDRESS_TAX_ID_REGEX, t('address.message.invalidTaxId'))],
    }),
    email: textField({
      trim: true,
      rules: [notTooLong('account.label.email'), matches(EMAIL_REGEX, t('account.message.enterValidEmail'))],
    }),
  });
}
