// Unused. Instead, the account's web pages check the form for a new member id.
import type { TFunction } from 'i18next';
import { formSchema, matches, maxLength, minLength, must, type Rule, textField } from '@/design/form/rules';
import { MAX_INPUT_CHAR, MIN_PHONE_CHAR } from '@/features/account/constants';
import { TMIDDocumentType } from '@/features/membership/types';
import type { TextKey } from '@/localisation/translator';
import { ACCOUNT_THAI_PHONE_REGEX } from '../account/constants';
import { DOCUMENT_NUMBER_LENGTH } from './identityFields';

const MIN_ADDRESS_CHAR = 3;
const NATIONAL_ID = new RegExp(`^\\d{${DOCUMENT_NUMBER_LENGTH}}[-\\s]?$`);

const notTooLong = (t: TFunction, label: TextKey) =>
  maxLength(
    MAX_INPUT_CHAR,
    t('global.message.maxCharError', { input: t(label), maximumChar: MAX_INPUT_CHAR }),
  );

const fullName = (t: TFunction, required?: string) =>
  textField({ required, trim: true, rules: [notTooLong(t, 'signUp.label.fullName')] });

export const fullNameSchema = (t: TFunction) => fullName(t);
export const signUpFullNameSchema = (t: TFunction) => fullName(t, t('account.message.fieldIsMandatory'));

type Options = {
  tmidDocumentType: TMIDDocumentType;
  mobileValidationDIsabled?: boolean;
  /** The current phone number. The new number must be different. */
  phoneNumber?: string;
};

function phoneField(t: TFunction, { mobileValidationDIsabled, phoneNumber }: Options) {
  const invalid = t('account.message.enterValidPhone');
  const isMobile = [minLength(MIN_PHONE_CHAR, invalid), matches(ACCOUNT_THAI_PHONE_REGEX, invalid)];
  const isNew = must(
    (text) => text !== phoneNumber?.trim(),
    t('TMIDGeneration.message.phoneNumberExistModalTitle'),
  );
  return textField({
    required: t('account.message.fieldIsMandatory'),
    trim: true,
    rules: mobileValidationDIsabled ? [isNew] : [isNew, ...isMobile],
  });
}

/** Returns the rules for the first step of creating a member id: identity, phone and address. */
export function getTMIDGenerationAccountValidationSchema(t: TFunction, options: Options) {
  const mandatory = (...rules: Rule[]) =>
    textField({ required: t('TMIDGeneration.message.fieldIsMandatory'), trim: true, rules });
  const documentNumber = (pattern: RegExp) =>
    mandatory(matches(pattern, t('TMIDGeneration.message.documentNumber')));
  const name = mandatory(notTooLong(t, 'address.label.contactFirstName'));
  const region = textField({ required: t('account.message.fieldIsMandatory') });
  const tooShort = t('global.message.minCharError', {
    input: t('TMIDGeneration.labels.address'),
    minimumChar: MIN_ADDRESS_CHAR,
  });

  const common = {
    name,
    surname: name,
    gender: mandatory(),
    phoneNumber: phoneField(t, options),
    province: region,
    district: region,
    subdistrict: region,
    zipCode: mandatory(matches(/^\d{5}[-\s]?$/, t('multistore.label.invalidZipCode'))),
  };

  if (options.tmidDocumentType === TMIDDocumentType.passport)
    return formSchema({ ...common, passportNumber: documentNumber(/^[A-Za-z0-9]{6,}$/), address: name });
  if (options.tmidDocumentType !== TMIDDocumentType.nationalId) return undefined;
  return formSchema({
    ...common,
    nationalId: documentNumber(NATIONAL_ID),
    dob: name,
    address: mandatory(minLength(MIN_ADDRESS_CHAR, tooShort), notTooLong(t, 'TMIDGeneration.labels.address')),
  });
}
