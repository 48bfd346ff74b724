import { getLocales } from 'expo-localization';
import { describeFailure } from '@/core/describeFailure';
import type { DeviceLocale } from './types';

export const deviceLocale: DeviceLocale = {
  // Not through `guard`: the translator needs the answer before the first render.
  preferredLocales() {
    try {
      return getLocales().map((locale) => locale.languageTag);
    } catch (failure) {
      console.warn('Reading the device locale failed', describeFailure(failure));
      return [];
    }
  },
};
