import type { DeviceLocale } from './types';

export const deviceLocale: DeviceLocale = {
  preferredLocales: () => globalThis.navigator?.languages ?? [],
};
