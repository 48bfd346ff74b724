import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { showFailure } from '@/design/flashMessage/outcomeMessages';
import type { PickedFile, PickFailure } from '@/platform/pickers/types';
import {
  type deleteFileAction,
  type deleteFileActionV2,
  getFileAction,
  removeDownloadedFilesAction,
  setUploadFileAction,
} from '../actions';
import type { StoredDocument, UploadingFile } from '../types';
import { PDF_TYPE } from './constants';
import { isPdf } from './fileService';

/** A stored document has no `uri` until it has been downloaded. */
export type ShownFile = Omit<PickedFile, 'uri'> & { uri?: string };
export type FileValue =
  { result: PickedFile; error?: undefined } | { result?: undefined; error: PickFailure };

/** What one upload control holds. `key` is the file's key at the file service, once it is there. */
export type Slot = { file?: ShownFile; key?: string; error?: string; isUploading?: boolean };
export type Slots = Partial<Record<UploadingFile, Slot>>;

export const initialFileUpload: Slots = {};

type Options = {
  /** A file of another kind is shown, but not uploaded. */
  uploads: readonly UploadingFile[];
  deleteAction: typeof deleteFileAction | typeof deleteFileActionV2;
  onUploaded?: (kind: UploadingFile) => void;
  onDeleted?: (kind: UploadingFile) => void;
};

/** The files of a documents form, each kind by itself. What was downloaded is removed when the screen closes. */
export function useDocumentSlots({ uploads, deleteAction, onUploaded, onDeleted }: Options) {
  const dispatch = useDispatch();
  const [slots, setSlots] = useState(initialFileUpload);
  // Answers come later than the draw that asked for them.
  const latest = useRef(slots);

  useEffect(() => () => void dispatch(removeDownloadedFilesAction()), [dispatch]);

  function store(next: Slots) {
    latest.current = next;
    setSlots(next);
  }
  const put = (kind: UploadingFile, slot?: Slot) => store({ ...latest.current, [kind]: slot });

  function onUploadChange(kind: UploadingFile, { result: file, error }: FileValue) {
    if (error) {
      put(kind, { error: error.message });
      return showFailure('TMIDGeneration.message.uploadFailResponse');
    }
    if (!uploads.includes(kind)) return put(kind, { file });

    const waiting = { file, isUploading: true };
    const settle = (slot: Slot) => latest.current[kind] === waiting && put(kind, slot);
    put(kind, waiting);
    dispatch(
      setUploadFileAction({
        file: { name: file.name, uri: file.uri, type: file.type },
        type: kind,
        callback({ data }) {
          settle({ file, key: data?.key });
          onUploaded?.(kind);
        },
        callbackFailed: (reason) => settle({ error: reason }),
      }),
    );
  }

  function onDelete(kind: UploadingFile, afterwards?: () => void) {
    const key = latest.current[kind]?.key;
    function empty() {
      put(kind, undefined);
      afterwards?.();
    }
    if (!key) return empty();

    function callback() {
      if (latest.current[kind]?.key === key) empty();
      onDeleted?.(kind);
    }
    dispatch(deleteAction({ key, documentType: kind, callback }));
  }

  /** Settles when the file has come or has failed to. One that is no longer held by then is ignored. */
  const download = (kind: UploadingFile) =>
    new Promise<void>((settle) => {
      const { key, file } = latest.current[kind] ?? {};
      if (!key || !file || file.uri) return settle();
      function callback(uri: string) {
        const slot = latest.current[kind];
        if (slot?.file && slot.key === key) put(kind, { ...slot, file: { ...slot.file, uri } });
        settle();
      }
      dispatch(getFileAction({ key: encodeURIComponent(key), callback, callbackFail: settle }));
    });

  /** Shows a document that the service has, unless the control is busy with another file or holds this one. */
  async function hold({ key, documentType: kind }: StoredDocument) {
    const slot = latest.current[kind];
    if (slot?.isUploading || slot?.error || slot?.key === key) return;
    const name = key.slice(key.lastIndexOf('/') + 1);
    put(kind, { key, file: { name, type: isPdf(key) ? PDF_TYPE : 'image' } });
    await download(kind);
  }

  return {
    slots,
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
