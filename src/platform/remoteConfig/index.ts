import { sampleRemoteConfig } from './sampleRemoteConfig';
import type { RemoteConfig } from './types';

// Naming `localStorage` throws where the browser forbids storage.
export const remoteConfig: RemoteConfig = sampleRemoteConfig({
  getItem: (key) => localStorage.getItem(key),
  setItem: (key, text) => localStorage.setItem(key, text),
});
