import { deviceLocale } from '@/platform/locale';

export const LOCALE = { EN: 'en', TH: 'th' } as const;
export type Locale = (typeof LOCALE)[keyof typeof LOCALE];

export const LANGUAGE_STORAGE_KEY = 'lang';

/** Converts a language code to a language of the app: "th" to Thai, all others to English. */
export const toAppLanguage = (code: string | undefined): Locale =>
  code === LOCALE.TH ? LOCALE.TH : LOCALE.EN;

/** Returns the Thai or the English version of a text that editors enter. If that version is empty, returns the other one. */
export const inLanguage = <Content>(isThai: boolean, english: Content, thai: Content) =>
  isThai ? thai || english : english || thai;

/** Returns the device's language code without its region ("th", "fr"), or an empty text if the device reports no language. */
export function detectDeviceLocale(): string {
  const [identifier = ''] = deviceLocale.preferredLocales();
  return identifier.replace(/[-_].*/, '').toLowerCase();
}
