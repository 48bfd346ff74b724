import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { succeeds } from '@/core/outcomes';
import { selectRecord } from '@/core/records';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { InputCheckbox } from '@/design/components/InputCheckbox';
import { Loader } from '@/design/components/Loader';
import { FormScroll } from '@/design/form/FormScroll';
import { useAppForm, useFormStatus } from '@/design/form/useAppForm';
import { ScreenState } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { appLoadingSelector } from '@/features/app/selectors';
import { RefundOptionsWarningIcon } from '@/icons';
import { LeaveQuestion } from '@/navigation/headers/LeaveQuestion';
import type { ScreenProps } from '@/navigation/types';
import { deleteBankDetailAction, getRefundOptionSagaAction, updateRefundOptionAction } from '../../actions';
import { selectAccountData } from '../../selectors';
import { UserRefundPreferenceEnum } from '../../types';
import { accountOf } from '../banks';
import { BankInfoEditTemplateV2 } from '../components/editTemplates';
import { RefundPrivacyPolicyModal } from '../components/RefundPrivacyPolicyModal';
import { BankInfoViewTemplateV2 } from '../components/viewTemplates';
import { type BankValues, bankAccountSchema } from '../rules';
import { useBankLoad } from '../useBankLoad';

export function RefundOptions(props: ScreenProps) {
  const { t } = useTranslation();
  const loadData = useBankLoad(getRefundOptionSagaAction);
  const standing = useAppSelector(selectRecord('refund option'));
  return (
    <View style={sharedStyles.flex1}>
      <Text role="heading" style={styles.title}>
        {t('refundOptions.title.overviewTitle')}
      </Text>
      <ScreenState {...progressOf(standing)} isEmpty={standing !== 'loaded'} onRetry={loadData}>
        <RefundForm {...props} />
      </ScreenState>
    </View>
  );
}

/**
 * Render this form only after the refund options are loaded. Otherwise, a save could overwrite the stored refund method with
 * the default one.
 */
function RefundForm({ navigation }: ScreenProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const stored = useAppSelector((state) => selectAccountData(state).refundPreference);
  const isLoading = useAppSelector(appLoadingSelector);
  const account = accountOf(stored);
  const refundPreference = stored?.refundPreference || UserRefundPreferenceEnum.BANK_TRANSFER;
  const { control, getValues } = useAppForm<BankValues>({
    schema: bankAccountSchema(t),
    initialValues: account,
    draft: 'refund option',
    isWhole: true,
  });
  const { isValid, isDirty } = useFormStatus(control);
  const [isAccepted, setAccepted] = useState(false);
  const content = JSON.stringify([account, refundPreference]);
  // The content when the customer pressed "Save". If the service now has the same content, the customer has only confirmed it,
  // and the account is displayed as text. After a change, the form stays open.
  const [confirmed, setConfirmed] = useState<string>();

  async function handleFormSubmit() {
    const preference = { ...accountOf(getValues()), refundPreference };
    if (!(await succeeds(updateRefundOptionAction(preference)))) return;
    setAccepted(false);
    setConfirmed(content);
  }

  return (
    // Uses no view around the form, because `FormScroll` measures its position in its parent. It would then ignore the height of
    // the title, and on Android, the keyboard would cover a part of the focused field.
    <>
      <FormScroll contentContainerStyle={styles.content}>
        <View style={styles.notice}>
          <RefundOptionsWarningIcon />
          <Text style={styles.sentence}>{t('refundOptions.title.overviewInfo')}</Text>
        </View>
        <Text style={styles.description}>{t('refundOptions.options.bankDescription')}</Text>
        {confirmed === content ? (
          <BankInfoViewTemplateV2
            customerBank={account}
            handleSubmit={() => setConfirmed(undefined)}
            handleDeleteBankInfo={() => dispatch(deleteBankDetailAction())}
          />
        ) : (
          <BankInfoEditTemplateV2 control={control} />
        )}
      </FormScroll>
      <View style={styles.footer}>
        <Terms isAccepted={isAccepted} onToggle={() => setAccepted(!isAccepted)} />
        <Button title={t('global.save')} disabled={!isAccepted || !isValid} onPress={handleFormSubmit} />
      </View>
      <LeaveQuestion navigation={navigation} hasChanges={isDirty} />
      {isLoading && <Loader />}
    </>
  );
}

function Terms({ isAccepted, onToggle }: { isAccepted: boolean; onToggle: () => void }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.terms}>
      <InputCheckbox selected={isAccepted} onPress={onToggle} />
      <Text style={styles.sentence}>
        {t('refundOptions.readAndAcceptTermsOfUse')}
        <Text role="link" style={styles.link} onPress={() => setOpen(true)}>
          {t('refundOptions.refundCondition')}
        </Text>{' '}
        {t('refundOptions.refundConditionTail')}
      </Text>
      <RefundPrivacyPolicyModal open={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...fonts.style.tds_ui_font_heading_h2_semi, paddingHorizontal: spaces.tds_global_space_16 },
  content: { gap: spaces.tds_global_space_12, padding: spaces.tds_global_space_16 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_yellow_30,
  },
  sentence: { ...fonts.style.tds_ui_font_medium_regular, flex: 1 },
  description: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_60 },
  footer: {
    ...sharedStyles.dividerTop,
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
  },
  terms: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_12 },
  link: {
    ...fonts.style.tds_ui_font_medium_regular,
    color: colors.tds_global_color_red,
    textDecorationLine: 'underline',
  },
});
