import { useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { APP_ENABLE_ALCOHOL } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { succeeds } from '@/core/outcomes';
import { useAppSelector } from '@/core/storeHooks';
import { FormScroll } from '@/design/form/FormScroll';
import { useAppForm } from '@/design/form/useAppForm';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { selectCustomerType } from '@/features/account/selectors';
import { appLoadingSelector } from '@/features/app/selectors';
import { getWelcomePointsRewardEarnedAction } from '@/features/loyalty/actions';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { createTMIDAccountInputAction, deleteFileAction } from '../../actions';
import { selectMemberIdData, selectWantsAlcohol } from '../../selectors';
import { UploadingFile } from '../../types';
import { Bottom } from '../components/Bottom';
import { BusinessUploadComponent } from '../components/BusinessUploadComponent';
import { INITIAL_VALUES_TMID_FORM_PART_2, type LicenceValues } from '../constants';
import { licenceSchema } from '../licenceRules';
import { type Slots, useDocumentSlots } from '../useDocumentSlots';

const KINDS = [UploadingFile.PORPOR_20, UploadingFile.BUSINESS_LICENSE, UploadingFile.ALCOHOL_LICENSE];

function businessDocumentOf(slots: Slots, { licenseNumber, expirationDate }: LicenceValues) {
  const entries = KINDS.flatMap((type) => {
    const key = slots[type]?.key;
    const licence = type === UploadingFile.ALCOHOL_LICENSE && { licenseNumber, expiryDate: expirationDate };
    return key ? { key, type, ...licence } : [];
  });
  return entries.length > 0 ? entries : undefined;
}

/** The second step of creating a member id. Sends the documents together with the identity from the first step. */
export function BusinessUpload({ navigation, route }: ScreenProps<typeof Routes.BusinessUpload>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isLoading = useAppSelector(appLoadingSelector);
  const identity = useAppSelector((state) => selectMemberIdData(state).tmidGenerateInput);
  const hasCustomerType = Boolean(useAppSelector(selectCustomerType));
  const hasAlcohol = useFeatureToggle(APP_ENABLE_ALCOHOL);
  const needsLicence = useAppSelector(selectWantsAlcohol) && hasAlcohol;
  const files = useDocumentSlots({ uploads: KINDS, deleteAction: deleteFileAction });
  const form = useAppForm({
    schema: licenceSchema(t, needsLicence),
    initialValues: INITIAL_VALUES_TMID_FORM_PART_2,
  });
  const { isValid, isSubmitted, isDirty } = useFormState({ control: form.control });
  const isValidForm = !files.hasErrors && (isValid || !needsLicence || !(isSubmitted || isDirty));

  async function onSubmit(values: LicenceValues) {
    const request = createTMIDAccountInputAction({
      ...identity,
      surname: hasAlcohol && hasCustomerType ? '' : identity?.surname,
      businessDocument: businessDocumentOf(files.slots, values),
      timeToComplete: Math.floor(Date.now() / 1000) - (route.params?.timeStart ?? 0),
      step: 2,
    });
    if (!(await succeeds(request))) return;
    dispatch(getWelcomePointsRewardEarnedAction());
    // Does not open the More screen if the customer has opened another screen meanwhile.
    if (navigation.isFocused()) navigation.navigate(Routes.More);
  }

  return (
    <View style={sharedStyles.flex1}>
      <FormScroll contentContainerStyle={styles.content}>
        <BusinessUploadComponent form={form} files={files} loading={isLoading} />
      </FormScroll>
      <Bottom
        isButtonDisabled={!isValidForm}
        loading={isLoading || files.isUploading}
        onGenerateMemberPress={() => form.handleSubmit(onSubmit)()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ content: { padding: spaces.tds_global_space_16 } });
