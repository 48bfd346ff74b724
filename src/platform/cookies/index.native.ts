import CookieManager, { type Cookie } from '@preeternal/react-native-cookie-manager';
import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { attempt, guard } from '../guard';
import type { Cookies } from './types';

// On iOS a web view without a cache gets a store of its own, which is filled from Foundation's.
const stores = Platform.OS === 'ios' ? (['webKit', 'foundation'] as const) : (['webKit'] as const);

const inEachStore = async (run: (store: { iosCookieStore: 'webKit' | 'foundation' }) => Promise<boolean>) =>
  (await Promise.all(stores.map((iosCookieStore) => run({ iosCookieStore })))).every(Boolean);

// Without a path Android keeps a cookie to the folder of its address. A refusal comes as false.
const write = (url: string, cookie: Cookie) =>
  inEachStore((store) =>
    guard('Setting a cookie', false, () => CookieManager.set(url, { ...cookie, path: '/' }, store)),
  );

const written = new Map<string, [url: string, cookie: Cookie]>();

let renewals = 0;
const listeners = new Set<() => void>();

/** Counts how often a cookie has got another value: an open web view may still have the one it was opened with. */
export const useCookieRenewals = () =>
  useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    () => renewals,
  );

function announceRenewal() {
  renewals++;
  for (const listener of listeners) listener();
}

/** Sets the app's own cookies again, after a web view has emptied the store. */
export function restoreCookies() {
  for (const [url, cookie] of written.values()) write(url, cookie);
}

export const cookies: Cookies = {
  async set(url, cookie) {
    const key = `${cookie.name} ${url}`;
    const isRenewal = written.has(key) && written.get(key)?.[1].value !== cookie.value;
    written.set(key, [url, cookie]);
    const isSet = await write(url, cookie);
    if (isRenewal) announceRenewal();
    return isSet;
  },
  remove(url, name) {
    // Whatever address it was set for: a customer who has left must not come back with it.
    for (const [key, [, cookie]] of written) if (cookie.name === name) written.delete(key);
    // Older Android web views cannot clear by name, but all drop a cookie that has expired.
    return Platform.OS === 'ios'
      ? inEachStore((store) =>
          attempt('Removing a cookie', () => CookieManager.clearByName(url, name, store)),
        )
      : write(url, { name, value: '', maxAge: 0 });
  },
};
