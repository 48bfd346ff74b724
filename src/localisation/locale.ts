import { useSyncExternalStore } from 'react';
import { TOVAK_QOR_PRODUCT_NAME, TOVAK_QOR_PRODUCT_NAME_THAI } from '@/configuration/constants/values';
import { detectDeviceLocale, LOCALE, type Locale } from './language';
import { currentLanguage, type TextKey, translator } from './translator';

export { detectDeviceLocale, LOCALE, type Locale };

/**
 * Whether the device's language is Thai. The value does not change while the app runs. Use `isTHLocaleUsing` for the language
 * that the customer chose.
 */
export const isTHLocale = detectDeviceLocale() === LOCALE.TH;
export const isENLocale = detectDeviceLocale() === LOCALE.EN;

export const isTHLocaleUsing = () => currentLanguage() === LOCALE.TH;
export const isENLocaleUsing = () => currentLanguage() === LOCALE.EN;

function onLanguageChange(listener: () => void) {
  translator.on('languageChanged', listener);
  return () => translator.off('languageChanged', listener);
}

/**
 * The current language, for components. Don't call `isTHLocaleUsing()` while rendering: the React Compiler caches its result,
 * so the component would not change with the language.
 */
export function useLanguage(): Locale {
  // Does not use `useTranslation`, because it is much slower and every product card calls this hook several times.
  return useSyncExternalStore(onLanguageChange, currentLanguage);
}

/** Returns the Thai or English value for the current language, or the text of `fallbackKey` if that value is empty. */
export const getTranslatedLabel = (
  thai: string | null | undefined,
  english: string | null | undefined,
  fallbackKey: TextKey,
): string => (isTHLocaleUsing() ? thai : english) || translator.t(fallbackKey);

/** Adds the current language to the query of a checkout URL. Throws if `address` is not an absolute URL. */
export function localizeCheckoutUrl(address: string): string {
  const url = new URL(address);
  url.searchParams.set('locale', isENLocaleUsing() ? 'en-GB' : 'th-TH');
  return url.toString();
}

/** Adds "/en" to the path of a checkout URL if the app is in English. Throws if `address` is not an absolute URL. */
export function localizeCheckoutServiceUrl(address: string): string {
  const url = new URL(address);
  if (isENLocaleUsing()) url.pathname = `/en${url.pathname}`;
  return url.toString();
}

export const getAppBrandName = (language: Locale = currentLanguage()): string =>
  language === LOCALE.TH ? TOVAK_QOR_PRODUCT_NAME_THAI : TOVAK_QOR_PRODUCT_NAME;
