import { Platform, Linking as System } from 'react-native';
import { guard } from '../guard';
import type { Linking } from './types';

// Errors are not logged: they contain the URL, which may include customer data.
const taken = (opening: Promise<unknown>) => opening.then(() => true).catch(() => false);

export const linking: Linking = {
  canOpenURL: (url) => guard('Checking a link', false, () => System.canOpenURL(url).catch(() => false)),
  openURL: (url) => guard('Opening a link', false, () => taken(System.openURL(url))),
  openSettings: () => taken(Platform.OS === 'ios' ? System.openURL('app-settings:') : System.openSettings()),
  getInitialURL: () =>
    guard('Reading the launching link', undefined, async () => (await System.getInitialURL()) ?? undefined),
  onURL(listener) {
    const subscription = System.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
