import { sampleRemoteConfig } from './sampleRemoteConfig';
import type { RemoteConfig } from './types';

// `localStorage` is used only inside these functions: if the browser forbids storage, even reading the variable throws.
export const remoteConfig: RemoteConfig = sampleRemoteConfig({
  getItem: (key) => localStorage.getItem(key),
  setItem: (key, text) => localStorage.setItem(key, text),
});
