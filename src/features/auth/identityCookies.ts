import { call, put } from 'typed-redux-saga';
import { BASKET_URL, CHECKOUT_STANDALONE_URL, SHOPPING_URL, WEB_APP_URL } from '@/configuration/configKeys';
import {
  ID_TOKEN_COOKIE_BASKET,
  ID_TOKEN_COOKIE_CHECKOUT,
  ID_TOKEN_COOKIE_KEY,
  SESSION_ID_COOKIE,
} from '@/configuration/constants/values';
import { currentEnvConfig } from '@/configuration/environment';
import { createQueue } from '@/core/createQueue';
import { checkAppErrorAction } from '@/features/app/actions';
import { cookies } from '@/platform/cookies';

/** A customer's cookies are removed before the next one's are set. */
const inTurn = createQueue();

/** The cookies by which the retailer's web pages know the customer. */
const identityCookies = () => [
  { name: ID_TOKEN_COOKIE_KEY, url: currentEnvConfig[SHOPPING_URL] },
  { name: ID_TOKEN_COOKIE_BASKET, url: currentEnvConfig[BASKET_URL] },
  { name: ID_TOKEN_COOKIE_CHECKOUT, url: currentEnvConfig[CHECKOUT_STANDALONE_URL] },
];

export function* setCookies(idToken: string) {
  for (const { name, url } of identityCookies()) {
    const cookie = { name, value: idToken, secure: /^https:/i.test(url) };
    const isSet = yield* call(inTurn, () => cookies.set(url, cookie));
    if (!isSet) return yield* put(checkAppErrorAction(new Error(`The cookie ${name} could not be set`)));
  }
}

export function* clearCookies() {
  // The section that sets this one need not be drawn when the customer leaves.
  const sessionCookie = { name: SESSION_ID_COOKIE, url: currentEnvConfig[WEB_APP_URL] };
  for (const { name, url } of [...identityCookies(), sessionCookie]) {
    const isGone = yield* call(inTurn, () => cookies.remove(url, name));
    if (!isGone) yield* put(checkAppErrorAction(new Error(`The cookie ${name} could not be removed`)));
  }
}
