import type { Files } from './types';

/** Grants every permission, and every function succeeds. In a test, change a result with `mockResolvedValueOnce`. */
export const files = jest.mocked<Files>({
  checkPermission: jest.fn(async () => 'granted'),
  requestPermission: jest.fn(async () => 'granted'),
  writeToCache: jest.fn(async (name) => `file:///cache/${name}`),
  removeFromCache: jest.fn(async () => true),
  addToGallery: jest.fn(async () => true),
  writePdfToDownloads: jest.fn(async () => true),
  share: jest.fn(async () => 'shared'),
  toFormPart: jest.fn(async ({ uri, name, type }) => new File([uri], name, { type })),
  keepPrivately: jest.fn(async (name) => `file:///cache/private/${name}`),
  removePrivateFiles: jest.fn(async () => true),
});
