import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';
import { REPEAT_AND_CHECK, SEND_AND_CHECK } from '@/clients/graphql/sendOnce';
import { isLicenceValid } from '@/clients/library/product/productStatusRules';
import { queryPart } from '@/clients/library/request';
import { saveAndCheck, sendAndCheck } from '@/clients/lostReply';
import { userServiceClient } from '@/clients/registry';
import { APP_ENABLE_ALCOHOL, SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { createTurns, UNTIL_ANSWERED } from '@/core/turns';
import { showSuccess } from '@/design/flashMessage/outcomeMessages';
import { setLoadingAction } from '@/features/app/actions';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import { trackError } from '@/tracking/trackError';
import {
  checkForExistingTovakIdAction,
  type deleteFileActionV2,
  setDocumentsAction,
  type updateUserDocumentActionV2,
} from '../actions';
import { GET_POINTS_V2 } from '../cards/documents';
import { selectIsCheckingForCards, selectUserAlcoholExpiryDate } from '../selectors';
import {
  type DocumentRecordUpdate,
  DocumentStatusType,
  type TovakMembership,
  UploadingFile,
  type UserDocument,
} from '../types';
import {
  GET_FILE_LIST_TMID,
  GET_FILE_LIST_TMID_WITH_ALCOHOL,
  REMOVE_FILES,
  UPDATE_USER_DOCUMENT_V2,
} from './documents';
import { withLoading } from './fileSagas';
import { storedKeys } from './fileService';

const forgetsDocuments = (action: Action) => setDocumentsAction.match(action) && !action.payload;

const fetchDocuments = () =>
  queryPart<UserDocument[]>(
    userServiceClient,
    getFeatureToggle(APP_ENABLE_ALCOHOL) ? GET_FILE_LIST_TMID_WITH_ALCOHOL : GET_FILE_LIST_TMID,
  );

/**
 * Loads the cards again if the licence's status has changed, because the cards contain the date until which the customer may
 * buy alcohol.
 */
function* followLicence(documents: UserDocument[]) {
  if (!getFeatureToggle(SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE)) return;
  // Does nothing if the cards are already being loaded.
  if (yield* select(selectIsCheckingForCards)) return;
  const isVerified = documents.some(
    ({ documentType, status }) =>
      documentType === UploadingFile.ALCOHOL_LICENSE &&
      (status === DocumentStatusType.VERIFIED || status === DocumentStatusType.EXPIRE_SOON),
  );
  const alcoholExpiryDate = yield* select(selectUserAlcoholExpiryDate);
  if (isVerified !== isLicenceValid({ alcoholExpiryDate })) yield* put(checkForExistingTovakIdAction());
}

function* loadDocuments() {
  const { list } = yield* race({
    list: call(fetchDocuments),
    forgotten: take(forgetsDocuments),
  });
  if (!list) return;
  yield* put(setDocumentsAction(list));
  yield* call(followLicence, list);
}

/** Loads the list of documents. Returns false after a failure, for which the API client has already shown a message. */
export function* getFileListSaga() {
  try {
    yield* put(setLoadingAction(true));
    yield* call(loadDocuments);
    return true;
  } catch (failure) {
    trackError(failure);
    return false;
  } finally {
    yield* put(setLoadingAction(false));
  }
}

/** Throws an error if `answer` is undefined. Null is a valid answer of the service. */
export function requireUpdated(answer: object | null | undefined) {
  if (!answer && answer !== null) throw new Error('The documents were not updated');
}

const fetchDefaultCard = async () =>
  (await queryPart<TovakMembership[]>(userServiceClient, GET_POINTS_V2)).find(({ isDefault }) => isDefault);

/**
 * Returns the update with the card's current customer type, because another device may have changed the type. If the alcohol
 * choice were sent with an outdated type, the service would delete all documents.
 */
async function withTypeByNow(update: DocumentRecordUpdate) {
  if (!update.businessType || update.alcoholOtpn === undefined) return update;
  return { ...update, businessType: (await fetchDefaultCard())?.businessType ?? update.businessType };
}

/**
 * Whether the service has saved an update. Reads the customer type and the alcohol choice from the default card, and all other
 * changes from the documents.
 */
async function isMade({ businessType, alcoholOtpn, licenseNumber }: DocumentRecordUpdate) {
  if (businessType === undefined && alcoholOtpn === undefined) {
    const documents = await fetchDocuments();
    const hasLicence = documents.some((document) => document.licenseNumber === licenseNumber);
    return (
      (hasLicence || !licenseNumber) && documents.every(({ status }) => status !== DocumentStatusType.DRAFT)
    );
  }
  const card = await fetchDefaultCard();
  return (
    [undefined, card?.businessType].includes(businessType) &&
    [undefined, card?.alcoholOtpn].includes(alcoholOtpn)
  );
}

const changes = createTurns(UNTIL_ANSWERED);

export function* updateUserDocumentSagaV2({
  payload: update,
}: ReturnType<typeof updateUserDocumentActionV2>) {
  const isTaken = yield* withLoading(() =>
    changes.inTurn(function* () {
      const variables = yield* call(withTypeByNow, update);
      const request = { mutation: UPDATE_USER_DOCUMENT_V2, variables, context: REPEAT_AND_CHECK };
      const answer = yield* saveAndCheck<object | null | undefined>({
        send: async () => (await userServiceClient.mutate(request)).data?.updateUserDocumentV2,
        find: async () => ((await isMade(variables)) ? {} : undefined),
      });
      requireUpdated(answer);
    }),
  );
  if (update.businessType === undefined && update.alcoholOtpn === undefined) return isTaken;
  // Loads the cards again, because they contain the customer type and the alcohol choice. This is necessary even after a
  // failure, because the service may have saved the change.
  yield* put(getCustomerMembershipCardAction());
  yield* put(checkForExistingTovakIdAction());
  return isTaken;
}

export const deleteFileSagaV2 = ({ payload: variables }: ReturnType<typeof deleteFileActionV2>) =>
  withLoading(function* () {
    if (!variables.key) return false;
    const isRemoved = yield* sendAndCheck({
      async send() {
        const request = { mutation: REMOVE_FILES, variables, context: SEND_AND_CHECK };
        return Boolean((await userServiceClient.mutate(request)).data?.removeFiles?.status);
      },
      find: async () => !(await storedKeys(variables.documentType)).includes(variables.key) || undefined,
      key: `removal of ${variables.key}`,
    });
    if (!isRemoved) throw new Error('The document was not removed');
    showSuccess('TMIDGeneration.message.successfullyRemovedFile');
  });
