import { call, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { showUnreachable } from '@/clients/graphql/networkError';
import { readInTime } from '@/clients/lostReply';
import { describeFailure } from '@/core/describeFailure';
import { showFailure, showSuccess } from '@/design/flashMessage/outcomeMessages';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setLoadingAction } from '@/features/app/actions';
import { files } from '@/platform/files';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents, ERR_EVENT_METHODS } from '@/tracking/events';
import { trackError } from '@/tracking/trackError';
import {
  type deleteFileAction,
  type getFileAction,
  removeDownloadedFilesAction,
  type setUploadFileAction,
  setUploadingFileAction,
} from '../actions';
import { selectAwaitingPhoto, selectMemberIdData } from '../selectors';
import type { UploadFileResponse, UploadingFile, UploadResult } from '../types';
import { UploadError } from './constants';
import { deleteFile, getFile, keepFile, storedKeys, uploadFile } from './fileService';

/** Runs `work` and shows that the app is loading. If `work` fails, shows and records the error and returns false. */
export function* withLoading<Result>(work: () => Generator<unknown, Result>): SagaGenerator<Result | false> {
  try {
    yield* put(setLoadingAction(true));
    return (yield* call(work)) as Result;
  } catch (failure) {
    showFailure();
    trackError(failure);
    return false;
  } finally {
    yield* put(setLoadingAction(false));
  }
}

const uploadEvent = (dict: Record<string, unknown>) =>
  trackEventAction({ name: AnalyticEvents.UPLOAD_FILE_TMID, dict });
const failedUploadEvent = (error: unknown) =>
  uploadEvent({ error, triggeredMethod: ERR_EVENT_METHODS.UPLOAD_FILE_TMID });

/**
 * Checks whether an upload without a reply has worked. If the service has stored a new file, returns a reply with the key of
 * this file.
 */
const findUpload = (kind: UploadingFile, heldBefore: Promise<string[]>) =>
  readInTime<UploadFileResponse>(async () => {
    const held = await heldBefore;
    const key = (await storedKeys(kind)).find((each) => !held.includes(each));
    return key ? { status: true, data: { key } } : undefined;
  });

/** Uploads a file. Returns the service's answer, or the reason why the file was not accepted. */
export function* uploadFileSaga({
  payload,
}: ReturnType<typeof setUploadFileAction>): SagaGenerator<UploadResult> {
  const { file, type } = payload;
  try {
    yield* put(setUploadingFileAction(type));
    if (!file) return {};
    const part = yield* call(files.toFormPart, file);
    if (!part) throw new Error('The file could not be read');
    const form = new FormData();
    form.append('file', part);
    form.append('documentType', type);

    const heldBefore = storedKeys(type);
    heldBefore.catch(() => undefined);
    const answer =
      (yield* call(uploadFile, yield* select(selectAccountAccessToken), form)) ??
      (yield* findUpload(type, heldBefore));
    if (answer?.status) {
      yield* put(uploadEvent({ additionalInfo: JSON.stringify(answer) }));
      showSuccess('TMIDGeneration.message.successfullyUploadFile');
      return { answer };
    }
    const error =
      [UploadError.ERROR_TYPE, UploadError.ERROR_SIZE].find((text) => text === answer?.message) ??
      UploadError.ERROR_OTHER;
    if (answer) showFailure('TMIDGeneration.message.uploadFailResponse');
    else void showUnreachable(new Error('The upload was not answered'));
    yield* put(failedUploadEvent(answer));
    return { error };
  } catch (failure) {
    showFailure('TMIDGeneration.message.serverError');
    trackError(failure);
    yield* put(failedUploadEvent(describeFailure(failure)));
    return { error: UploadError.ERROR_OTHER };
  } finally {
    if ((yield* select(selectMemberIdData)).uploadingFile === type) yield* put(setUploadingFileAction());
  }
}

export const deleteFileSaga = ({ payload: { key, documentType } }: ReturnType<typeof deleteFileAction>) =>
  withLoading(function* () {
    if (!key) return false;
    const answer = yield* call(deleteFile, yield* select(selectAccountAccessToken), { key, documentType });
    // If the service does not confirm the deletion, checks whether the file still exists, because an earlier attempt may have
    // deleted it.
    const held = answer?.status ? [] : yield* readInTime(() => storedKeys(documentType));
    if (!held || held.includes(key)) throw new Error('The file was not removed');
    showSuccess('TMIDGeneration.message.successfullyRemovedFile');
  });

/** Downloads a file. Returns its path on the device. */
export const getFileSaga = ({ payload: { key } }: ReturnType<typeof getFileAction>) =>
  withLoading(function* () {
    if (!key) return;
    // Stops the download if all downloaded files are removed in the meantime, for example at a logout.
    const { bytes } = yield* race({
      bytes: call(getFile, yield* select(selectAccountAccessToken), { key }),
      removed: take(removeDownloadedFilesAction.type),
    });
    if (!bytes) return;
    return yield* call(keepFile, key, bytes);
  });

export const removeDownloadedFilesSaga = () => files.removePrivateFiles();

/**
 * Removes downloaded files, unless a photo is still needed that the customer was taking when the system ended the app or closed
 * its window.
 */
export function* removeUnusedFilesSaga() {
  if (!(yield* select(selectAwaitingPhoto))) yield* call(removeDownloadedFilesSaga);
}
