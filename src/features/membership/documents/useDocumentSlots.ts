import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { decoded } from '@/core/decoded';
import { resultOf, succeeds } from '@/core/outcomes';
import { showFailure } from '@/design/flashMessage/outcomeMessages';
import type { PickedFile, PickFailure } from '@/platform/pickers/types';
import {
  type deleteFileAction,
  type deleteFileActionV2,
  getFileAction,
  removeDownloadedFilesAction,
  setUploadFileAction,
} from '../actions';
import type { StoredDocument, UploadingFile, UploadResult } from '../types';
import { PDF_TYPE, UploadError } from './constants';
import { isPdf } from './fileService';

/** A displayed file. A stored document has no `uri` until it is downloaded. */
export type ShownFile = Omit<PickedFile, 'uri'> & { uri?: string };
export type FileValue =
  { result: PickedFile; error?: undefined } | { result?: undefined; error: PickFailure };

/** The state of one upload control. `key` is the file's key at the file service, which is known after the upload. */
export type Slot = { file?: ShownFile; key?: string; error?: string; isUploading?: boolean };
export type Slots = Partial<Record<UploadingFile, Slot>>;

export const initialFileUpload: Slots = {};

type Options = {
  /** Only files of these kinds are uploaded. Other files are only displayed. */
  uploads: readonly UploadingFile[];
  deleteAction: typeof deleteFileAction | typeof deleteFileActionV2;
  onUploaded?: (kind: UploadingFile) => void;
  onDeleted?: (kind: UploadingFile) => void;
};

/**
 * Manages the files of a documents form, one for each kind of document. Downloaded files are removed when the screen closes.
 */
export function useDocumentSlots({ uploads, deleteAction, onUploaded, onDeleted }: Options) {
  const dispatch = useDispatch();
  const [slots, setSlots] = useState(initialFileUpload);
  // The current `slots`, for replies that arrive after a later render.
  const latest = useRef(slots);

  useEffect(() => () => void dispatch(removeDownloadedFilesAction()), [dispatch]);

  function store(next: Slots) {
    latest.current = next;
    setSlots(next);
  }
  const put = (kind: UploadingFile, slot?: Slot) => store({ ...latest.current, [kind]: slot });

  async function onUploadChange(kind: UploadingFile, { result: file, error }: FileValue) {
    if (error) {
      put(kind, { error: error.message });
      return showFailure('TMIDGeneration.message.uploadFailResponse');
    }
    if (!uploads.includes(kind)) return put(kind, { file });

    const waiting = { file, isUploading: true };
    put(kind, waiting);
    const { name, uri, type } = file;
    const upload = setUploadFileAction({ file: { name, uri, type }, type: kind });
    const { answer, error: reason } = (await resultOf<UploadResult>(upload)) ?? {};
    // Shows the result only if the customer has not chosen or removed another file meanwhile.
    if (latest.current[kind] === waiting)
      put(kind, answer ? { file, key: answer.data?.key } : { error: reason ?? UploadError.ERROR_OTHER });
    if (answer) onUploaded?.(kind);
  }

  /**
   * Deletes the document's file. Returns false if the deletion failed, or if the customer has chosen another file meanwhile.
   */
  async function onDelete(kind: UploadingFile) {
    const key = latest.current[kind]?.key;
    if (key && !(await succeeds(deleteAction({ key, documentType: kind })))) return false;
    const isHeld = latest.current[kind]?.key === key;
    if (isHeld) put(kind, undefined);
    if (key) onDeleted?.(kind);
    return isHeld;
  }

  /**
   * Downloads the document's file for the preview. If the document was replaced or removed during the download, the downloaded
   * file is not displayed.
   */
  async function download(kind: UploadingFile) {
    const { key, file } = latest.current[kind] ?? {};
    if (!key || !file || file.uri) return;
    const uri = await resultOf<string>(getFileAction({ key: encodeURIComponent(key) }));
    const slot = latest.current[kind];
    if (uri && slot?.file && slot.key === key) put(kind, { ...slot, file: { ...slot.file, uri } });
  }

  /** Displays a stored document, unless the control is uploading a file, shows an error or already contains this document. */
  async function hold({ key, documentType: kind }: StoredDocument) {
    const slot = latest.current[kind];
    if (slot?.isUploading || slot?.error || slot?.key === key) return;
    // Phones send a Thai file name URI-encoded, and the service may store the name like this.
    const name = decoded(key.slice(key.lastIndexOf('/') + 1));
    put(kind, { key, file: { name, type: isPdf(key) ? PDF_TYPE : 'image' } });
    await download(kind);
  }

  return {
    slots,
    /** Returns the current key of the file, even if the caller was created in an older render. */
    keyOf: (kind: UploadingFile) => latest.current[kind]?.key,
    isUploading: Object.values(slots).some((slot) => slot?.isUploading),
    hasErrors: Object.values(slots).some((slot) => slot?.error),
    onUploadChange,
    onDelete,
    download,
    hold,
    mark: (kind: UploadingFile, error: string) => put(kind, { error }),
    clear: () => store(initialFileUpload),
  };
}

export type DocumentSlots = ReturnType<typeof useDocumentSlots>;
