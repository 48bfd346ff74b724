import { files } from './index.native';

jest.mock('expo-media-library', () => {
  const some = { granted: true, canAskAgain: true, accessPrivileges: 'limited' };
  const unasked = { granted: false, canAskAgain: true, accessPrivileges: 'none' };
  return {
    getPermissionsAsync: async (onlyToAdd: boolean) => (onlyToAdd ? unasked : some),
    requestPermissionsAsync: async (onlyToAdd: boolean) => (onlyToAdd ? { granted: true } : some),
  };
});
jest.mock('react-native-blob-util', () => ({}));

test('an iPhone user who shares only some photos with the app is asked whether the app may add a photo', async () => {
  expect(await files.checkPermission('photoLibrary')).toBe('denied');
  expect(await files.requestPermission('photoLibrary')).toBe('granted');
});
