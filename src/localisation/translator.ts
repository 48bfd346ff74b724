import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { ownValue } from '@/core/ownValue';
import { detectDeviceLocale, LOCALE, type Locale, toAppLanguage } from './language';
import type { TextKey, TextValues } from './textKey';
import { en } from './texts/en';
import { thaiTexts } from './texts/thai';

export { LOCALE, type Locale, type TextKey, type TextValues };

// Getters, so that a table is evaluated only once a text is looked up in it.
const resources = {
  en: {
    get translation() {
      return en;
    },
  },
  th: {
    get translation() {
      return thaiTexts.get() ?? {};
    },
  },
};

export const translator = createInstance();

translator.use(initReactI18next).init({
  resources,
  lng: toAppLanguage(detectDeviceLocale()),
  supportedLngs: Object.values(LOCALE),
  fallbackLng: LOCALE.EN,
  initAsync: false,
  nsSeparator: false,
  returnedObjectHandler: (key) => key,
  interpolation: { escapeValue: false },
  react: { useSuspense: false },
});

export const currentLanguage = (): Locale => toAppLanguage(translator.language);

/** Shows the app in a language. Fails, and changes nothing, when its texts cannot be fetched. */
export async function showLanguage(language: Locale) {
  if (language === LOCALE.TH && !thaiTexts.get()) await thaiTexts.load();
  await translator.changeLanguage(language);
}

export const isShown = (language: Locale) =>
  language === currentLanguage() && (language !== LOCALE.TH || Boolean(thaiTexts.get()));

function hasText(language: Locale, path: string): boolean {
  let found: unknown = resources[language].translation;
  for (const name of path.split('.')) {
    found = typeof found === 'object' && found !== null ? ownValue(found, name) : undefined;
  }
  return typeof found === 'string';
}

/** Whether a path that was composed from data ends at a text, in the current language or in English. */
export const isTextKey = (path: string): path is TextKey =>
  hasText(currentLanguage(), path) || hasText(LOCALE.EN, path);

/** The text of a path that was composed from data, or nothing: the path itself must never be shown. */
export const optionalText = (path: string, values: TextValues = {}): string | undefined =>
  isTextKey(path) ? translator.t(path, values) : undefined;

/** Goes beside the values of `t` for a text that will be rendered as HTML. */
export const ESCAPE_VALUES = { interpolation: { escapeValue: true } };

/**
 * A text that will be rendered as HTML: the values are escaped, the text's own tags are not. At present no such text
 * has values.
 * @public
 */
export const htmlText = (key: TextKey, values: TextValues = {}): string =>
  translator.t(key, { ...values, ...ESCAPE_VALUES });
