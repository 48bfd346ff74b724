import { appFlashMessageRef } from '@/design/flashMessage/showFlashMessage';
import type { FlashMessageOptions } from '@/design/flashMessage/types';

/** Takes the place of the app's message host; the list fills with what is shown from now on. */
export function flashMessages() {
  const shown: FlashMessageOptions[] = [];
  appFlashMessageRef({ showMessage: (message) => shown.push(message), hideMessage: () => undefined });
  return shown;
}
