import { useEffect, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { APP_ENABLE_ALCOHOL } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { succeeds } from '@/core/outcomes';
import { useAppSelector } from '@/core/storeHooks';
import { FormScroll } from '@/design/form/FormScroll';
import { errorsOf } from '@/design/form/rules';
import { useAppForm } from '@/design/form/useAppForm';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { selectCustomerType } from '@/features/account/selectors';
import { appLoadingSelector } from '@/features/app/selectors';
import { updateUserDocumentActionV2 } from '@/features/membership/actions';
import { selectWantsAlcohol } from '@/features/membership/selectors';
import {
  DocumentStatusType,
  TMIDCustomerType,
  UploadingFile,
  type UserDocument,
} from '@/features/membership/types';
import { formatDate, formatDateISOString } from '@/localisation/dates';
import { LeaveQuestion } from '@/navigation/headers/LeaveQuestion';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { Bottom } from '../components/Bottom';
import { BusinessInformation } from '../components/BusinessInformation';
import { BusinessUploadComponent } from '../components/BusinessUploadComponent';
import { CustomerTypeToggle, TooltipCTA } from '../components/controls';
import { AlcoholLicenseVerificationInfoPopup, SwitchBusinessOperatorPopup } from '../components/popups';
import { INITIAL_VALUES_TMID_FORM_PART_2, type LicenceValues } from '../constants';
import { isCalendarDate, licenceSchema } from '../licenceRules';
import { checkShouldShowBusinessSwitchPopup, isReadyToSubmit, missingFile } from '../submitRules';
import { useMyDocuments } from '../useMyDocuments';

const valuesOf = (licence?: UserDocument): LicenceValues => ({
  licenseNumber: licence?.licenseNumber ?? '',
  expirationDate: licence?.expiryDate
    ? formatDate(dateFormats.alcoholLicenseExpireDate, true)(licence.expiryDate)
    : '',
});

/** The screen on which members manage the documents for their default card. */
export function MyDocumentsV2({ navigation, route }: ScreenProps<typeof Routes.MyDocumentsV2>) {
  const { t } = useTranslation();
  const isLoading = useAppSelector(appLoadingSelector);
  const wantsAlcohol = useAppSelector(selectWantsAlcohol);
  const hasCustomerType = Boolean(useAppSelector(selectCustomerType));
  const { cardId, businessName, chosenType, list, outcome, files, getDocs, empty, switchType } =
    useMyDocuments();
  const [pendingType, setPendingType] = useState<TMIDCustomerType>();
  const [isReviewInfoOpen, setReviewInfoOpen] = useState(false);
  const [sent, setSent] = useState<string>();

  const licence = list.find(({ documentType }) => documentType === UploadingFile.ALCOHOL_LICENSE);
  const loaded = valuesOf(hasCustomerType ? licence : undefined);
  const schema = licenceSchema(t, hasCustomerType && wantsAlcohol);
  const form = useAppForm({
    schema,
    initialValues: loaded,
    draft: cardId && `licence ${cardId}`,
    isWhole: true,
  });
  const typed = useWatch({ control: form.control });

  // Blocks the form until the documents are loaded, because loaded documents replace what the customer has typed.
  const expectsDocuments = route.params?.documentsLenght !== 0;
  const nonInteractive = expectsDocuments && !outcome;
  useEffect(() => {
    if (expectsDocuments && outcome) navigation.setParams({ documentsLenght: 0 });
  }, [expectsDocuments, outcome, navigation]);

  const alcoholReviewLock = licence?.status === DocumentStatusType.UNDER_REVIEW;
  const isLocked = nonInteractive || alcoholReviewLock;
  const isAllVerified = list.length > 0 && list.every(({ status }) => status === DocumentStatusType.VERIFIED);
  const missing = missingFile(chosenType, files.slots);
  const isLicenceChanged =
    typed.licenseNumber !== loaded.licenseNumber || typed.expirationDate !== loaded.expirationDate;
  const isFormValid = !missing && !files.hasErrors && Object.keys(errorsOf(schema, typed)).length === 0;

  function changeType(type: TMIDCustomerType) {
    setPendingType(undefined);
    form.reset(INITIAL_VALUES_TMID_FORM_PART_2);
    switchType(type);
  }

  function onTypePress(type: TMIDCustomerType) {
    if (type === chosenType) return;
    // Shows a warning first if the change would delete documents, or if the documents are not loaded.
    if (outcome !== 'settled' || checkShouldShowBusinessSwitchPopup(list, files.slots)) setPendingType(type);
    else changeType(type);
  }

  function resetFormV1() {
    form.reset(INITIAL_VALUES_TMID_FORM_PART_2);
    empty();
    getDocs();
  }

  async function send({ licenseNumber, expirationDate }: LicenceValues) {
    if (isLicenceChanged && !isCalendarDate(expirationDate))
      return form.setError('expirationDate', { message: t('TMIDGeneration.labels.invalidDate') });
    const changes = isLicenceChanged
      ? { licenseNumber, expiryDate: formatDateISOString(expirationDate) }
      : {};
    if (!(await succeeds(updateUserDocumentActionV2(changes)))) return;
    setSent(JSON.stringify(typed));
    if (navigation.isFocused()) setReviewInfoOpen(true);
    getDocs();
  }

  function onSubmit() {
    if (!getFeatureToggle(APP_ENABLE_ALCOHOL)) navigation.navigate(Routes.MoreList);
    else if (missing) files.mark(missing.kind, missing.error);
    else form.handleSubmit(send)();
  }

  return (
    <View style={sharedStyles.flex1}>
      <FormScroll contentContainerStyle={styles.content}>
        <CustomerTypeToggle chosenType={chosenType} disabled={isLocked} onSelectType={onTypePress} />
        {outcome === 'failed' && (
          <TooltipCTA title={t('screens.failed')} buttonLabel={t('screens.retry')} onPress={getDocs} />
        )}
        {alcoholReviewLock && (
          <TooltipCTA
            title={t('TMIDGeneration.message.yourDocumentIsUnderReview')}
            buttonLabel={t('TMIDGeneration.button.seeMore')}
            onPress={() => setReviewInfoOpen(true)}
          />
        )}
        <BusinessInformation
          businessName={businessName}
          isIndividual={chosenType === TMIDCustomerType.individual}
          canEditName={!isLocked && !isAllVerified}
        />
        <BusinessUploadComponent
          {...{ form, files, list, chosenType, alcoholReviewLock, nonInteractive }}
          loading={isLoading}
          resetForm={resetFormV1}
        />
      </FormScroll>
      <Bottom
        saveButton
        title={t('TMIDGeneration.button.submit')}
        isButtonDisabled={!(wantsAlcohol && isReadyToSubmit({ list, isFormValid, isLicenceChanged }))}
        loading={isLoading || nonInteractive || files.isUploading}
        onGenerateMemberPress={onSubmit}
      />
      <LeaveQuestion
        navigation={navigation}
        hasChanges={isLicenceChanged && JSON.stringify(typed) !== sent}
      />
      <AlcoholLicenseVerificationInfoPopup
        inReviewMode
        customerType={chosenType}
        isVisible={isReviewInfoOpen}
        onClose={() => setReviewInfoOpen(false)}
        onConfirm={() => setReviewInfoOpen(false)}
      />
      <SwitchBusinessOperatorPopup
        isVisible={pendingType !== undefined}
        onClose={() => setPendingType(undefined)}
        onConfirm={() => pendingType && changeType(pendingType)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: spaces.tds_global_space_20,
    padding: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_32,
  },
});
