import { PHONE_URL } from '@/configuration/constants/product';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { device } from '@/platform/device';
import { linking } from '@/platform/linking';

export const showMessage = (message: string) =>
  showFlashMessage({ type: 'warning', icon: 'warning', message });

/** Opens a URL outside the app, or shows `warning` if that fails. An emulator only opens URLs with `force`. */
export async function openURL(url: string, warning: string, force = false) {
  const canOpen =
    (force || !device.isEmulator) && (url.includes(PHONE_URL) || (await linking.canOpenURL(url)));
  if (!(canOpen && (await linking.openURL(url)))) showMessage(warning);
}
