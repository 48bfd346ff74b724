import CookieManager from '@react-native-cookies/cookies';
import { Platform } from 'react-native';
import { attempt } from '../guard';
import type { Cookies } from './types';

const IN_WEB_VIEWS = true;

export const cookies: Cookies = {
  set: (url, cookie) => attempt('Setting a cookie', () => CookieManager.set(url, cookie, IN_WEB_VIEWS)),
  remove: (url, name) =>
    attempt('Removing a cookie', () =>
      // Android cannot clear by name, but drops a cookie that has expired.
      Platform.OS === 'ios'
        ? CookieManager.clearByName(url, name, IN_WEB_VIEWS)
        : CookieManager.set(url, { name, value: '', expires: new Date().toISOString() }),
    ),
};
