import CookieManager, { type Cookie } from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';
import { attempt, guard } from '../guard';
import type { Cookies } from './types';

const IN_WEB_VIEWS = { iosCookieStore: 'webKit' } as const;

// Without a path Android keeps a cookie to the folder of its address. A refusal comes as false.
const write = (url: string, cookie: Cookie) =>
  guard('Setting a cookie', false, () => CookieManager.set(url, { ...cookie, path: '/' }, IN_WEB_VIEWS));

export const cookies: Cookies = {
  set: write,
  // Older Android web views cannot clear by name, but all drop a cookie that has expired.
  remove: (url, name) =>
    Platform.OS === 'ios'
      ? attempt('Removing a cookie', () => CookieManager.clearByName(url, name, IN_WEB_VIEWS))
      : write(url, { name, value: '', maxAge: 0 }),
};
