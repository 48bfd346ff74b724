import { DocumentStatusType, TMIDCustomerType, UploadingFile, type UserDocument } from '../types';
import { MissingFile } from './constants';
import { needsReplacing } from './statuses';
import type { Slots } from './useDocumentSlots';

const { ALCOHOL_LICENSE, ID_DOCUMENT, COMPANY_AFFI } = UploadingFile;
const { DRAFT, REJECTED, VERIFIED } = DocumentStatusType;

/** Returns the first missing file that is required to buy alcohol. */
export function missingFile(chosenType: TMIDCustomerType, slots: Slots) {
  const identity = chosenType === TMIDCustomerType.individual ? ID_DOCUMENT : COMPANY_AFFI;
  const kind = ([identity, ALCOHOL_LICENSE] as const).find((needed) => !slots[needed]?.key);
  return kind && { kind, error: MissingFile[kind] };
}

type Submission = { list: readonly UserDocument[]; isFormValid: boolean; isLicenceChanged: boolean };

/** Whether the customer can submit the documents: something is new, and no rejected document still needs a correction. */
export function isReadyToSubmit({ list, isFormValid, isLicenceChanged }: Submission) {
  const rejected = list.filter(({ status }) => status === REJECTED);
  if (rejected.length > 0)
    return isLicenceChanged && rejected.every(({ documentType }) => documentType === ALCOHOL_LICENSE);
  const hasDraft = list.some(({ status }) => !status || status === DRAFT);
  return isFormValid && hasDraft && !list.some(({ status }) => needsReplacing(status));
}

/** Whether a change of the customer type would delete uploaded documents, so that a warning is necessary. */
export const checkShouldShowBusinessSwitchPopup = (list: readonly UserDocument[], slots: Slots) =>
  list.some(({ status }) => !status || status === VERIFIED || needsReplacing(status)) ||
  Object.values(slots).some((slot) => slot?.file);
