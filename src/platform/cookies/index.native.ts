import CookieManager, { type Cookie } from '@preeternal/react-native-cookie-manager';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { attempt, guard } from '../guard';
import type { Cookies } from './types';

type Store = { iosCookieStore: 'webKit' | 'foundation' };

// The cookie store that web views use. On iOS, a web view without a cache has its own copy of the `foundation` store, and
// writes its changes back to that store.
const VIEWS_STORE: Store = { iosCookieStore: Platform.OS === 'ios' ? 'foundation' : 'webKit' };
const STORES: Store[] = Platform.OS === 'ios' ? [VIEWS_STORE, { iosCookieStore: 'webKit' }] : [VIEWS_STORE];

type Step = { name: string; value?: string; take(store: Store): Promise<boolean> };

// Returns a step that sets a cookie. `path` is needed on Android, where a cookie without `path` is valid only for the folder of
// its URL.
const setting = (url: string, cookie: Cookie): Step => ({
  name: cookie.name,
  value: cookie.value,
  take: (store) =>
    guard('Setting a cookie', false, () => CookieManager.set(url, { ...cookie, path: '/' }, store)),
});

// Returns a step that removes a cookie. On Android, the step replaces the cookie with an expired one, because older web views
// cannot remove a cookie by its name.
const removal = (url: string, name: string): Step =>
  Platform.OS === 'ios'
    ? {
        name,
        take: (store) => attempt('Removing a cookie', () => CookieManager.clearByName(url, name, store)),
      }
    : { ...setting(url, { name, value: '', maxAge: 0 }), value: undefined };

/** The last change to each of the app's cookies. */
const lastSteps = new Map<string, Step>();

/**
 * Repeats the app's last change of each cookie. This is needed after a web view has emptied the cookie store or restored old
 * values.
 */
export const restoreCookies = () => Promise.all([...lastSteps.values()].map(({ take }) => take(VIEWS_STORE)));

async function take(url: string, step: Step) {
  lastSteps.set(`${step.name} ${url}`, step);
  return (await Promise.all(STORES.map(step.take))).every(Boolean);
}

const TOGETHER_MS = 100;

let renewals = 0;
let announcement: ReturnType<typeof setTimeout> | undefined;
const openViews = new Set<() => void>();

/**
 * Updates the open web views once, after all cookies that change together are set. If a web view received only some of the new
 * cookies, it would write its old cookies back to the cookie store.
 */
function announceRenewal() {
  clearTimeout(announcement);
  announcement = setTimeout(async () => {
    await restoreCookies();
    renewals++;
    for (const show of openViews) show();
  }, TOGETHER_MS);
}

/**
 * Returns a number that changes when the app's cookies change. Use it for a web view that has its own copy of the cookies.
 * Returns undefined until the cookies are restored: do not open the web view before that.
 */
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
    // Deletes the stored changes of this cookie for all URLs. Otherwise, `restoreCookies` could bring back the cookie of a
    // customer who has left.
    for (const [key, step] of lastSteps) if (step.name === name) lastSteps.delete(key);
    return take(url, removal(url, name));
  },
};
