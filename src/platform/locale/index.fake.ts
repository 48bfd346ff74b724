import type { DeviceLocale } from './types';

export const deviceSettings = { locales: ['en-US'] };

export const deviceLocale: DeviceLocale = { preferredLocales: () => deviceSettings.locales };
