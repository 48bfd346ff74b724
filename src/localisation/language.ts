import { deviceLocale } from '@/platform/locale';

export const LOCALE = { EN: 'en', TH: 'th' } as const;
export type Locale = (typeof LOCALE)[keyof typeof LOCALE];

/** Where the chosen language is kept between runs. */
export const LANGUAGE_STORAGE_KEY = 'lang';

/** The app's language for a language code: Thai speakers get Thai, everyone else English. */
export const toAppLanguage = (code: string | undefined): Locale =>
  code === LOCALE.TH ? LOCALE.TH : LOCALE.EN;

/** Picks a text that editors enter in both languages. If one language is empty, the other language's text stands in. */
export const inLanguage = <Content>(isThai: boolean, english: Content, thai: Content) =>
  isThai ? thai || english : english || thai;

/** The device's language code without its region ("th", "fr"); empty when the device names none. */
export function detectDeviceLocale(): string {
  const [identifier = ''] = deviceLocale.preferredLocales();
  return identifier.replace(/[-_].*/, '').toLowerCase();
}
