import type { UseFormReturn } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { APP_ENABLE_ALCOHOL } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { imageAssets } from '@/design/images/imageAssets';
import { spaces } from '@/design/tokens/spaces';
import { selectCustomerType } from '@/features/account/selectors';
import { useLanguage } from '@/localisation/locale';
import { selectWantsAlcohol } from '../../selectors';
import { DocumentStatusType, TMIDCustomerType, UploadingFile, type UserDocument } from '../../types';
import { INITIAL_VALUES_TMID_FORM_PART_2, type LicenceValues } from '../constants';
import { isOutOfHand, locksLicenceFields, needsReplacing } from '../statuses';
import type { DocumentSlots } from '../useDocumentSlots';
import { AlcoholLicenseForm } from './AlcoholLicenseForm';
import { AlcoholSwitch } from './AlcoholSwitch';
import { UploadFile } from './UploadFile';

const { ALCOHOL_LICENSE, BUSINESS_LICENSE, ID_DOCUMENT, COMPANY_AFFI, PORPOR_20 } = UploadingFile;

const KINDS = {
  [ALCOHOL_LICENSE]: { title: 'TMIDGeneration.labels.alcoholLicense', example: 'alcoholLicense' },
  [BUSINESS_LICENSE]: { title: 'TMIDGeneration.labels.businessLicense', example: 'businessLicense' },
  [ID_DOCUMENT]: { title: 'TMIDGeneration.labels.nationalIdOrPassport', example: 'NationalidOrPassportEn' },
  [COMPANY_AFFI]: { title: 'TMIDGeneration.labels.companyAffidavit', example: 'companyAffidavit' },
  [PORPOR_20]: { title: 'TMIDGeneration.labels.porpor20', example: 'porpor20' },
} as const;

type Props = {
  form: UseFormReturn<LicenceValues>;
  files: DocumentSlots;
  /** The documents that the service has stored, with their review statuses. */
  list?: readonly UserDocument[];
  chosenType?: TMIDCustomerType;
  loading: boolean;
  alcoholReviewLock?: boolean;
  nonInteractive?: boolean;
  /** Called after the customer has opted out of alcohol products. */
  resetForm?: () => void;
};

const recordOf = (list: Props['list'], kind: UploadingFile) =>
  list?.findLast(({ documentType }) => documentType === kind);

/** The switch for alcohol products, the fields of the licence, and an upload control for each document. */
export function BusinessUploadComponent(props: Props) {
  const { form, files, list, chosenType, loading } = props;
  const hasCustomerType = Boolean(useAppSelector(selectCustomerType));
  const hasOperatorType = useFeatureToggle(APP_ENABLE_ALCOHOL) && hasCustomerType;
  const wantsAlcohol = useAppSelector(selectWantsAlcohol);
  const identity = chosenType === TMIDCustomerType.individual ? ID_DOCUMENT : COMPANY_AFFI;
  const emptyLicenceFields = () => form.reset(INITIAL_VALUES_TMID_FORM_PART_2);

  /**
   * Deletes the previous licence after the customer has changed the alcohol choice. A licence that was uploaded while the
   * service saved the choice is kept.
   */
  async function onAlcoholChoose(isWanted: boolean, taken: Promise<boolean>) {
    const formerKey = files.keyOf(ALCOHOL_LICENSE);
    if (isWanted) emptyLicenceFields();
    if (!(await taken)) return;
    if (!isWanted && props.resetForm) return props.resetForm();
    if (!isWanted) emptyLicenceFields();
    if (formerKey && files.keyOf(ALCOHOL_LICENSE) === formerKey) files.onDelete(ALCOHOL_LICENSE);
  }

  /** Deletes the licence with its number and date. Keeps what the customer types before the service answers. */
  async function deleteLicence() {
    const isStored = files.keyOf(ALCOHOL_LICENSE);
    const typed = form.getValues();
    if (!(await files.onDelete(ALCOHOL_LICENSE)) || !isStored) return;
    for (const name of ['licenseNumber', 'expirationDate'] as const)
      if (form.getValues(name) === typed[name]) form.resetField(name, { defaultValue: '' });
  }

  return (
    <View style={[styles.form, props.nonInteractive && styles.inert]}>
      {hasCustomerType && (
        <AlcoholSwitch
          chosenType={chosenType}
          disabled={props.alcoholReviewLock}
          onChoose={onAlcoholChoose}
        />
      )}
      {wantsAlcohol && (
        <View style={styles.licence}>
          <DocumentRow
            {...props}
            kind={ALCOHOL_LICENSE}
            isRequired
            isDisabled={loading}
            onDelete={deleteLicence}
          />
          <AlcoholLicenseForm
            form={form}
            editable={!locksLicenceFields(recordOf(list, ALCOHOL_LICENSE)?.status)}
          />
        </View>
      )}
      {hasOperatorType ? (
        <DocumentRow
          {...props}
          kind={identity}
          isRequired={wantsAlcohol && Boolean(chosenType)}
          isDisabled={loading && identity === ID_DOCUMENT}
        />
      ) : (
        <DocumentRow {...props} kind={BUSINESS_LICENSE} />
      )}
      <DocumentRow {...props} kind={PORPOR_20} />
    </View>
  );
}

type RowProps = Props & {
  kind: UploadingFile;
  isRequired?: boolean;
  isDisabled?: boolean;
  onDelete?: () => void;
};

function DocumentRow({ files, list, kind, isRequired, isDisabled, ...props }: RowProps) {
  const { t } = useTranslation();
  const isThaiId = useLanguage() === 'th' && kind === ID_DOCUMENT;
  const slot = files.slots[kind];
  const record = recordOf(list, kind);
  // If the customer has replaced the reviewed file, the new file has no status yet.
  const status = record?.key === slot?.key ? record?.status : undefined;
  const plainVerdict =
    status === DocumentStatusType.EXPIRED
      ? t('TMIDGeneration.message.documentExpiredPleaseUploadAgain')
      : t('TMIDGeneration.message.documentRejectedPleaseUploadAgain');

  return (
    <UploadFile
      testID={`document_${kind}`}
      uploadTitle={t(KINDS[kind].title)}
      exampleImage={imageAssets[isThaiId ? 'NationalidOrPassportTh' : KINDS[kind].example]}
      file={slot?.file}
      error={needsReplacing(status) ? record?.comments || plainVerdict : slot?.error}
      status={status}
      loading={slot?.isUploading}
      optional={!isRequired}
      hideDelete={kind !== BUSINESS_LICENSE && isOutOfHand(status)}
      disableUpload={isDisabled}
      onSelect={(value) => files.onUploadChange(kind, value)}
      onDelete={props.onDelete ?? (() => files.onDelete(kind))}
      onDownload={() => files.download(kind)}
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: spaces.tds_global_space_24 },
  inert: { pointerEvents: 'none', opacity: 0.5 },
  licence: { gap: spaces.tds_global_space_8 },
});
