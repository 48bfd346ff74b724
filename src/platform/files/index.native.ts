import { Directory, File, Paths } from 'expo-file-system';
import {
  Asset,
  getPermissionsAsync,
  type PermissionResponse,
  requestPermissionsAsync,
} from 'expo-media-library';
import { PermissionsAndroid, Share } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { attempt, guard } from '../guard';
import type { Files, PermissionStatus } from './types';

const WRITING = 'android.permission.WRITE_EXTERNAL_STORAGE';

const PRIVATE_FOLDER = 'private';
const PICKER_FOLDERS = ['ImagePicker', 'DocumentPicker'];

/**
 * Limits permission requests to adding photos. Users can grant this permission even if they let the app see only some of their
 * photos.
 */
const ONLY_TO_ADD = true;

function libraryStatus({ granted, canAskAgain }: PermissionResponse): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

function cacheFile(name: string, content: string) {
  const file = new File(Paths.cache, name);
  file.create({ overwrite: true });
  file.write(content, { encoding: 'base64' });
  return file;
}

export const files: Files = {
  checkPermission: (permission) =>
    guard('Reading a file permission', null, async () => {
      if (permission === 'photoLibrary') return libraryStatus(await getPermissionsAsync(ONLY_TO_ADD));
      return (await PermissionsAndroid.check(WRITING)) ? 'granted' : 'denied';
    }),

  requestPermission: (permission) =>
    guard('Asking for a file permission', null, async () => {
      if (permission === 'photoLibrary') return libraryStatus(await requestPermissionsAsync(ONLY_TO_ADD));
      const answer = await PermissionsAndroid.request(WRITING);
      return answer === 'never_ask_again' ? 'blocked' : answer;
    }),

  writeToCache: (name, content) => guard('Writing a file', null, () => cacheFile(name, content).uri),

  removeFromCache: (uri) =>
    attempt('Removing a file', () => {
      const file = new File(uri);
      if (file.exists) file.delete();
    }),

  addToGallery: (uri) => attempt('Saving to the gallery', () => Asset.create(uri)),

  // Uses the media store, because apps cannot write to the downloads folder directly since Android 10.
  writePdfToDownloads: (name, content) =>
    attempt('Saving a download', async () => {
      const file = cacheFile(name, content);
      const path = decodeURIComponent(file.uri.replace('file://', ''));
      const entry = { name, parentFolder: '', mimeType: 'application/pdf' };
      await BlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path).finally(() => file.delete());
    }),

  share: (url) =>
    guard('Sharing a file', null, async () => {
      const { action } = await Share.share({ url });
      if (action === Share.sharedAction) return 'shared';
      return action === Share.dismissedAction ? 'dismissed' : 'unknown';
    }),

  // Returns an object that `fetch` sends as a file on phones. With a `File` instead, `fetch` would send the name of the
  // picker's copy, and not `name`.
  toFormPart: ({ uri, name, type }) =>
    guard('Reading a file', null, async () => {
      const bytes = await new File(uri).bytes();
      return { name, type, bytes: async () => bytes } as unknown as Blob;
    }),

  keepPrivately: (name, bytes) =>
    guard('Writing a file', null, () => {
      const file = new File(Paths.cache, PRIVATE_FOLDER, name);
      file.create({ overwrite: true, intermediates: true });
      file.write(bytes);
      return file.uri;
    }),

  removePrivateFiles: () =>
    attempt('Removing files', () => {
      const folders = [PRIVATE_FOLDER, ...PICKER_FOLDERS].map((name) => new Directory(Paths.cache, name));
      for (const folder of folders) if (folder.exists) folder.delete();
    }),
};
