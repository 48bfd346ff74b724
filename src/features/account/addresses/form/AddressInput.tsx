import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/core/storeHooks';
import { FormInput, type FormInputProps } from '@/design/form/fields';
import { focusChain } from '@/design/form/focusChain';
import { ADDRESS_FORM_MAX_PHONE_CHAR, POSTAL_CODE_LENGTH } from '../../constants';
import { formatPhoneNumber, maskThaiMobile } from '../../masks';
import { selectProvinceDistrictList } from '../../selectors';
import type { AddressFormValues } from '../../types';
import { getProvince } from '../areas';
import { type AddressInputName, INPUT_MAPPING } from '../constants';
import { type AddressFormState, NO_PIN } from './useAddressForm';

export const INPUT_ORDER = Object.keys(INPUT_MAPPING) as AddressInputName[];

function maskPhone(typed: string) {
  const national = formatPhoneNumber(typed, false) ?? '';
  return national.replace(/\D/g, '').length > ADDRESS_FORM_MAX_PHONE_CHAR ? null : maskThaiMobile(typed);
}

type Props = { form: AddressFormState; name: AddressInputName; isNewDesign: boolean };

export function AddressInput({
  form: { control, setFocus, change, values, stored },
  name,
  isNewDesign,
}: Props) {
  const { t } = useTranslation();
  const list = useAppSelector(selectProvinceDistrictList);
  const { placeholder, required, ...keyboard } = INPUT_MAPPING[name];
  const isUnknownCode =
    !!list && values.postalCode.length >= POSTAL_CODE_LENGTH && !getProvince(list, values.postalCode, true);

  const own: Partial<Record<AddressInputName, Partial<FormInputProps<AddressFormValues>>>> = {
    contactNumber: {
      format: maskPhone,
      description: isNewDesign ? t('address.label.phoneExample') : undefined,
    },
    businessName: { previousArrowDisabled: true },
    taxId: { nextArrowDisabled: true, returnKeyType: 'done' },
    address: { onChangeText: (text) => stored && text !== stored.address1 && change(NO_PIN) },
    postalCode: {
      errorMessage: isUnknownCode ? t('address.message.invalidPostalCode') : undefined,
      onChangeText: (text) =>
        text !== values.postalCode && change({ province: '', district: '', subdistrict: '', ...NO_PIN }),
    },
  };

  return (
    <FormInput
      testID={`address_input_${name}`}
      placeholder={t(placeholder) + (required ? '*' : '')}
      autoCapitalize="words"
      autoCorrect={false}
      contextMenuHidden
      touchOnFocus
      {...keyboard}
      {...focusChain(setFocus, INPUT_ORDER, name)}
      {...own[name]}
      control={control}
      name={name}
    />
  );
}
