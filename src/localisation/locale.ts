import { useSyncExternalStore } from 'react';
import { TOVAK_QOR_PRODUCT_NAME, TOVAK_QOR_PRODUCT_NAME_THAI } from '@/configuration/constants/values';
import { detectDeviceLocale, LOCALE, type Locale } from './language';
import { currentLanguage, type TextKey, translator } from './translator';

export { detectDeviceLocale, LOCALE, type Locale };

/** The device's language, fixed for the run. What follows the user's choice asks the two tests below. */
export const isTHLocale = detectDeviceLocale() === LOCALE.TH;
export const isENLocale = detectDeviceLocale() === LOCALE.EN;

export const isTHLocaleUsing = () => currentLanguage() === LOCALE.TH;
export const isENLocaleUsing = () => currentLanguage() === LOCALE.EN;

function onLanguageChange(listener: () => void) {
  translator.on('languageChanged', listener);
  return () => translator.off('languageChanged', listener);
}

/**
 * The current language for a component. The React Compiler keeps the result of a plain call such as
 * `isTHLocaleUsing()` from one render to the next, so what is drawn must depend on this or on `t`.
 */
export function useLanguage(): Locale {
  // Far cheaper than `useTranslation`, and every product card asks several times.
  return useSyncExternalStore(onLanguageChange, currentLanguage);
}

/** The current language's value of a content record, or the text of `fallbackKey` where it has none. */
export const getTranslatedLabel = (
  thai: string | null | undefined,
  english: string | null | undefined,
  fallbackKey: TextKey,
): string => (isTHLocaleUsing() ? thai : english) || translator.t(fallbackKey);

/** Throws when `address` is no absolute URL. */
export function localizeCheckoutUrl(address: string): string {
  const url = new URL(address);
  url.searchParams.set('locale', isENLocaleUsing() ? 'en-GB' : 'th-TH');
  return url.toString();
}

/** Throws when `address` is no absolute URL. */
export function localizeCheckoutServiceUrl(address: string): string {
  const url = new URL(address);
  if (isENLocaleUsing()) url.pathname = `/en${url.pathname}`;
  return url.toString();
}

export const getAppBrandName = (language: Locale = currentLanguage()): string =>
  language === LOCALE.TH ? TOVAK_QOR_PRODUCT_NAME_THAI : TOVAK_QOR_PRODUCT_NAME;
