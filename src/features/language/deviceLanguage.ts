import { detectDeviceLocale } from '@/localisation/language';
import { currentLanguage } from '@/localisation/translator';
import { keyValue } from '@/platform/keyValue';

const DEVICE_LANGUAGE_KEY = 'deviceLanguage';
const PROMPT_CLOSED_KEY = 'languageModalClosed';

export const rememberDeviceLanguage = () => keyValue.setItem(DEVICE_LANGUAGE_KEY, detectDeviceLocale());

export const rememberPromptClosed = (isClosed: boolean) =>
  keyValue.setItem(PROMPT_CLOSED_KEY, String(isClosed));

/** Whether the device's language has changed to a language other than the app's. Returns true only once for each change. */
export async function hasDeviceLanguageChanged() {
  const language = detectDeviceLocale();
  const lastSeen = await keyValue.getItem(DEVICE_LANGUAGE_KEY);
  const isUnreadable = lastSeen === null && (await keyValue.getAllKeys()) === null;
  if (isUnreadable || !language) return false;
  rememberDeviceLanguage();
  return language !== lastSeen && language !== currentLanguage();
}
