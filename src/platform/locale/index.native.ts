import { getLocales } from 'expo-localization';
import { describeFailure } from '@/core/describeFailure';
import type { DeviceLocale } from './types';

export const deviceLocale: DeviceLocale = {
  // Does not use `guard`, which is asynchronous: the translator needs the locales before the first render.
  preferredLocales() {
    try {
      return getLocales().map((locale) => locale.languageTag);
    } catch (failure) {
      console.warn('Reading the device locale failed', describeFailure(failure));
      return [];
    }
  },
};
