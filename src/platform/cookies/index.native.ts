import CookieManager, { type Cookie } from '@preeternal/react-native-cookie-manager';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { attempt, guard } from '../guard';
import type { Cookies } from './types';

type Store = { iosCookieStore: 'webKit' | 'foundation' };

// On iOS a web view without a cache has cookies of its own. They are filled from Foundation's, and written back to them.
const VIEWS_STORE: Store = { iosCookieStore: Platform.OS === 'ios' ? 'foundation' : 'webKit' };
const STORES: Store[] = Platform.OS === 'ios' ? [VIEWS_STORE, { iosCookieStore: 'webKit' }] : [VIEWS_STORE];

type Step = { name: string; value?: string; take(store: Store): Promise<boolean> };

// Without a path Android keeps a cookie to the folder of its address. A refusal comes as false.
const setting = (url: string, cookie: Cookie): Step => ({
  name: cookie.name,
  value: cookie.value,
  take: (store) =>
    guard('Setting a cookie', false, () => CookieManager.set(url, { ...cookie, path: '/' }, store)),
});

// Older Android web views cannot clear by name, but all drop a cookie that has expired.
const removal = (url: string, name: string): Step =>
  Platform.OS === 'ios'
    ? {
        name,
        take: (store) => attempt('Removing a cookie', () => CookieManager.clearByName(url, name, store)),
      }
    : { ...setting(url, { name, value: '', maxAge: 0 }), value: undefined };

/** What was last done to each of the app's cookies. */
const lastSteps = new Map<string, Step>();

/** Does it again, after a web view has emptied the store or has brought back what was there before. */
export const restoreCookies = () => Promise.all([...lastSteps.values()].map(({ take }) => take(VIEWS_STORE)));

async function take(url: string, step: Step) {
  lastSteps.set(`${step.name} ${url}`, step);
  return (await Promise.all(STORES.map(step.take))).every(Boolean);
}

const TOGETHER_MS = 100;

let renewals = 0;
let announcement: ReturnType<typeof setTimeout> | undefined;
const openViews = new Set<() => void>();

/** Once for all cookies that change together: a view that has but some of them would write the others back. */
function announceRenewal() {
  clearTimeout(announcement);
  announcement = setTimeout(async () => {
    await restoreCookies();
    renewals++;
    for (const show of openViews) show();
  }, TOGETHER_MS);
}

/** How often cookies have been renewed, for a view that has its own: nothing until they may be filled. */
export function useCookieRenewals(hasOwnCookies: boolean) {
  const [seen, setSeen] = useState(hasOwnCookies ? undefined : 0);
  useEffect(() => {
    if (!hasOwnCookies) return;
    const show = () => setSeen(renewals);
    restoreCookies().then(show);
    openViews.add(show);
    return () => void openViews.delete(show);
  }, [hasOwnCookies]);
  return seen;
}

export const cookies: Cookies = {
  async set(url, cookie) {
    const isChange = lastSteps.get(`${cookie.name} ${url}`)?.value !== cookie.value;
    const isSet = await take(url, setting(url, cookie));
    if (isChange) announceRenewal();
    return isSet;
  },
  remove(url, name) {
    // Whatever address it was set for: a customer who has left must not come back with it.
    for (const [key, step] of lastSteps) if (step.name === name) lastSteps.delete(key);
    return take(url, removal(url, name));
  },
};
