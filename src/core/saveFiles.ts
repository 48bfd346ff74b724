import { Platform } from 'react-native';
import { files } from '@/platform/files';
import type { PermissionStatus } from '@/platform/files/types';

const ANDROID_10 = 29;

/** Whether the app needs a permission to add files. On Android 11 and later, it needs none. */
const needsPermission = () => Platform.OS !== 'android' || Number(Platform.Version) <= ANDROID_10;

/** Replaces slashes and leading dots, so that a file name from a service cannot lead to another folder. */
const plainName = (fileName: string) => fileName.replace(/[/\\]|^\.+/g, '_');

async function galleryPermission(): Promise<PermissionStatus | null> {
  if (!needsPermission()) return 'granted';
  const isIOS = Platform.OS === 'ios';
  const writing = isIOS ? 'photoLibrary' : 'writeExternalStorage';
  const status = await files.checkPermission(writing);
  if (status !== 'denied') return status ?? 'unavailable';

  const answer = await files.requestPermission(writing);
  if (answer === null && !isIOS) throw new Error('The storage permission could not be asked for');
  return answer;
}

async function savePhotoToGallery(base64: string, fileName: string) {
  const permission = await galleryPermission();
  const isGranted = permission === 'granted';
  const uri = isGranted ? await files.writeToCache(plainName(fileName), base64) : null;
  const isSavedPhoto = uri !== null && (await files.addToGallery(uri));

  return {
    isSavedPhoto,
    isErrorWhileWritingFileToCash: isGranted && uri === null,
    isErrorWhileMovingFileFromCashToGallery: uri !== null && !isSavedPhoto,
    isPermissionUnavailable: permission === 'unavailable',
    isPermissionBlocked: permission === 'blocked',
    isPermissionLimited: permission === 'limited',
  };
}

async function sharePdf(base64: string, name: string) {
  const uri = await files.writeToCache(name, base64);
  if (uri === null) throw new Error('The document could not be written');

  const outcome = await files.share(uri);
  void files.removeFromCache(uri);
  if (outcome === null) throw new Error('The document could not be shared');
  return { isSavedPdf: outcome !== 'dismissed', isFileSharedIOS: outcome === 'shared' };
}

async function mayWriteDownloads() {
  const status = await files.checkPermission('writeExternalStorage');
  if (status !== 'denied') return status === 'granted';
  return !needsPermission() || (await files.requestPermission('writeExternalStorage')) === 'granted';
}

async function downloadPdf(base64: string, name: string) {
  const isSavedPdf = await mayWriteDownloads();
  if (isSavedPdf && !(await files.writePdfToDownloads(name, base64))) {
    throw new Error('The document could not be written');
  }
  return { isSavedPdf, isFileSharedIOS: false };
}

const savePdfToStorage = (base64: string, fileName: string) =>
  (Platform.OS === 'ios' ? sharePdf : downloadPdf)(base64, plainName(fileName));

export const useSavePhotoToGallery = () => ({ savePhotoToGallery });
export const useSavePdfToStorage = () => ({ savePdfToStorage });
