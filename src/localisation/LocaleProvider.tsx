import { type PropsWithChildren, useEffect } from 'react';
import { keyValue } from '@/platform/keyValue';
import { detectDeviceLocale, LANGUAGE_STORAGE_KEY, toAppLanguage } from './language';
import { currentLanguage, translator } from './translator';

async function applyStartLanguage() {
  const stored = await keyValue.getItem(LANGUAGE_STORAGE_KEY);
  const language = toAppLanguage(stored || detectDeviceLocale());
  // A change draws every text again, also when the language stays the same.
  if (language !== currentLanguage()) await translator.changeLanguage(language);
  if (!stored) await keyValue.setItem(LANGUAGE_STORAGE_KEY, language);
}

/** Settles the language of this run: the stored choice, else the device's. Its children do not wait. */
export function LocaleProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    applyStartLanguage();
  }, []);
  return children;
}
