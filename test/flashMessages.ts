import { appFlashMessageRef } from '@/design/flashMessage/showFlashMessage';
import type { FlashMessageOptions } from '@/design/flashMessage/types';

/** Replaces the app's message host. Returns a list to which every later message is added. */
export function flashMessages() {
  const shown: FlashMessageOptions[] = [];
  appFlashMessageRef({ showMessage: (message) => shown.push(message), hideMessage: () => undefined });
  return shown;
}
