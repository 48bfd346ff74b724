import { PHONE_URL } from '@/configuration/constants/product';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { device } from '@/platform/device';
import { linking } from '@/platform/linking';

export const showMessage = (message: string) =>
  showFlashMessage({ type: 'warning', icon: 'warning', message });

/** Opens an address outside the app, or shows `warning`. An emulator opens only what is forced. */
export async function openURL(url: string, warning: string, force = false) {
  const canOpen =
    (force || !device.isEmulator) && (url.includes(PHONE_URL) || (await linking.canOpenURL(url)));
  if (!(canOpen && (await linking.openURL(url)))) showMessage(warning);
}
