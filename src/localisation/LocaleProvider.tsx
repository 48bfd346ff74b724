import { type PropsWithChildren, useEffect } from 'react';
import { keyValue } from '@/platform/keyValue';
import { detectDeviceLocale, LANGUAGE_STORAGE_KEY, toAppLanguage } from './language';
import { isShown, showLanguage } from './translator';

export const readStoredLanguage = () => keyValue.getItem(LANGUAGE_STORAGE_KEY);

/**
 * Shows the app in the stored language or, if none is stored, in the device's language. Returns that language. If the Thai
 * texts can't be loaded, the app starts in English.
 */
export async function showStartLanguage(stored: string | null) {
  const language = toAppLanguage(stored || detectDeviceLocale());
  // Does nothing if the language is already displayed, because even a change to the same language renders every text again.
  if (!isShown(language)) await showLanguage(language).catch(() => console.warn('The texts did not load'));
  return language;
}

async function applyStartLanguage() {
  const stored = await readStoredLanguage();
  const language = await showStartLanguage(stored);
  if (!stored) await keyValue.setItem(LANGUAGE_STORAGE_KEY, language);
}

/** Sets the language when the app starts. Renders the children immediately, without waiting for the language. */
export function LocaleProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    applyStartLanguage();
  }, []);
  return children;
}
