import { PHONE_URL } from '@/configuration/constants/product';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { device } from '@/platform/device';
import { linking } from '@/platform/linking';

export const showMessage = (message: string) =>
  showFlashMessage({ type: 'warning', icon: 'warning', message });

/**
 * Opens a URL outside the app. Shows `warning` if the URL can't be opened. On an emulator, a URL is opened only if `force` is
 * true.
 */
export async function openURL(url: string, warning: string, force = false) {
  const canOpen =
    (force || !device.isEmulator) && (url.includes(PHONE_URL) || (await linking.canOpenURL(url)));
  if (!(canOpen && (await linking.openURL(url)))) showMessage(warning);
}
