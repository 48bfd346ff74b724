import { type PropsWithChildren, useEffect } from 'react';
import { keyValue } from '@/platform/keyValue';
import { detectDeviceLocale, LANGUAGE_STORAGE_KEY, toAppLanguage } from './language';
import { isShown, showLanguage } from './translator';

export const readStoredLanguage = () => keyValue.getItem(LANGUAGE_STORAGE_KEY);

/** Shows the stored choice, else the device's language, and gives it. Without its texts the app starts in English. */
export async function showStartLanguage(stored: string | null) {
  const language = toAppLanguage(stored || detectDeviceLocale());
  // A change draws every text again, also when the language stays the same.
  if (!isShown(language)) await showLanguage(language).catch(() => console.warn('The texts did not load'));
  return language;
}

async function applyStartLanguage() {
  const stored = await readStoredLanguage();
  const language = await showStartLanguage(stored);
  if (!stored) await keyValue.setItem(LANGUAGE_STORAGE_KEY, language);
}

/** Settles the language of this run. Its children do not wait. */
export function LocaleProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    applyStartLanguage();
  }, []);
  return children;
}
