import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { ownValue } from '@/core/ownValue';
import { detectDeviceLocale, LOCALE, type Locale, toAppLanguage } from './language';
import type { TextKey, TextValues } from './textKey';
import { en } from './texts/en';
import { thaiTexts } from './texts/thai';

export { LOCALE, type Locale, type TextKey, type TextValues };

// Uses getters, so that the texts of a language are evaluated only when one of them is used.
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

/** Switches the app to a language. If the texts can't be loaded, throws and changes nothing. */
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

/**
 * Whether there is a text at `path`, in the current language or in English. Use this function for paths that are built from
 * data.
 */
export const isTextKey = (path: string): path is TextKey =>
  hasText(currentLanguage(), path) || hasText(LOCALE.EN, path);

/** Returns the text for a path that is built from data, or undefined if there is no text. `t` would return the path instead. */
export const optionalText = (path: string, values: TextValues = {}): string | undefined =>
  isTextKey(path) ? translator.t(path, values) : undefined;

/** Makes `t` escape the values in a text. Add it to the values of `t` if the text will be rendered as HTML. */
export const ESCAPE_VALUES = { interpolation: { escapeValue: true } };

/**
 * Returns a text to render as HTML. The values are escaped, but not the tags of the text itself. Currently, no HTML text has
 * values, so only tests call this function.
 * @public
 */
export const htmlText = (key: TextKey, values: TextValues = {}): string =>
  translator.t(key, { ...values, ...ESCAPE_VALUES });
