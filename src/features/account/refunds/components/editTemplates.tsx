import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type Control, useController, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { Input } from '@/design/components/Input';
import { Modal } from '@/design/components/Modal';
import { FormScroll } from '@/design/form/FormScroll';
import { FormCheckbox, FormInput } from '@/design/form/fields';
import { useAppForm, useFormStatus } from '@/design/form/useAppForm';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useHeldTab } from '@/navigation/hooks/tabStackHooks';
import type { AppNavigation } from '@/navigation/types';
import type { CustomerBank } from '../../types';
import { accountOf, BANK_ACCOUNT_NUMBER_LENGTH } from '../banks';
import { type BankValues, getBankInfoValidationSchema } from '../rules';
import { BankSelector } from './BankSelector';

const CONSENTS = ['consent1', 'consent2'] as const;
const PLAIN_TYPING = { autoCorrect: false, contextMenuHidden: true };

type FieldsProps = { control: Control<BankValues>; showsBankError?: boolean; onChange?: () => void };

function BankFields({ control, showsBankError, onChange }: FieldsProps) {
  const { t } = useTranslation();
  const { field: name, fieldState } = useController({ control, name: 'accountName' });

  return (
    <View>
      <BankSelector control={control} showsError={showsBankError} onChange={onChange} />
      <Input
        {...PLAIN_TYPING}
        inputId="accountName"
        placeholder={t('bankInfo.label.accountName')}
        value={name.value}
        // Shows an error from the first letter on, for example if the name is not in English letters.
        errorMessage={fieldState.isTouched || name.value ? fieldState.error?.message : undefined}
        onBlur={name.onBlur}
        onChangeText={(text) => {
          name.onChange(text);
          onChange?.();
        }}
      />
      <FormInput
        {...PLAIN_TYPING}
        control={control}
        name="accountNumber"
        placeholder={t('bankInfo.label.accountNumber')}
        keyboardType="number-pad"
        maxLength={BANK_ACCOUNT_NUMBER_LENGTH}
        onChangeText={onChange}
      />
    </View>
  );
}

/** The three input fields without a form. The refund options screen renders these fields in its own form. */
export const BankInfoEditTemplateV2 = ({ control }: Pick<FieldsProps, 'control'>) => (
  <BankFields control={control} showsBankError />
);

type Props = {
  customerBank: CustomerBank;
  loading: boolean;
  handleFormSubmit: (values: CustomerBank) => void;
  loadData: () => void;
};

/** The form for the bank account. The two consents are only valid for the entered account, so each change unticks them. */
export function BankInfoEditTemplate({ customerBank, loading, handleFormSubmit, loadData }: Props) {
  const { t } = useTranslation();
  const [isAsking, setAsking] = useState(false);
  const { control, setValue, getValues } = useAppForm<BankValues>({
    schema: getBankInfoValidationSchema(t),
    initialValues: { ...accountOf(customerBank), consent1: false, consent2: false },
    draft: 'bank account',
    isWhole: true,
  });
  const { isValid, isDirty } = useFormStatus(control);
  useHeldTab(useNavigation<AppNavigation>(), isDirty);
  const accountNumber = useWatch({ control, name: 'accountNumber' });

  function untick() {
    for (const consent of CONSENTS) setValue(consent, false, { shouldValidate: true });
  }

  function confirm() {
    setAsking(false);
    handleFormSubmit(accountOf(getValues()));
  }

  return (
    <FormScroll
      contentContainerStyle={styles.form}
      refreshControl={<RefreshControl refreshing={false} onRefresh={loadData} />}
    >
      <Text role="heading" style={fonts.style.tds_ui_font_heading_h3_semi}>
        {t('bankInfo.title.overviewDescription')}
      </Text>
      <BankFields control={control} onChange={untick} />
      {CONSENTS.map((consent) => (
        <FormCheckbox
          key={consent}
          control={control}
          name={consent}
          label={t(`bankInfo.label.${consent}`)}
          labelStyle={styles.consentText}
          containerStyle={styles.consent}
        />
      ))}
      <Button
        title={t('global.save')}
        disabled={!isValid}
        loader={loading}
        style={styles.save}
        onPress={() => setAsking(true)}
      />
      <Modal
        visible={isAsking}
        title={t('bankInfo.title.areYouSureAdd', { accountNumber })}
        titleStyle={styles.question}
        cancelButtonTitle={t('global.edit')}
        confirmButtonTitle={t('global.confirm')}
        onCancel={() => setAsking(false)}
        onConfirm={confirm}
      />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: spaces.tds_global_space_16, padding: spaces.tds_global_space_16 },
  consent: { alignItems: 'flex-start' },
  consentText: { ...fonts.style.tds_ui_font_medium_regular, marginLeft: spaces.tds_global_space_12 },
  save: { marginTop: 'auto' },
  question: { marginTop: 0 },
});
