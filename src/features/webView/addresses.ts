import { CHECKOUT_STANDALONE_URL } from '@/configuration/configKeys';
import { type ConfigKey, currentEnvConfig, isRetailerOrigin, webOrigin } from '@/configuration/environment';
import { ShopifyUrlPath, TrueMoneyUrlPath, tmwPathsList } from './constants';

export const containsAny = (url: string | undefined, fragments: readonly string[]) =>
  fragments.some((fragment) => url?.includes(fragment));

export const isWebAddress = (url: string) => webOrigin(url) !== undefined;

export const isSameOrigin = (url: string, other: string | undefined) =>
  isWebAddress(url) && webOrigin(url) === webOrigin(other ?? '');

/** Whether an address has the origin of one of these settings. */
export const isOnSite = (url: string, ...sites: ConfigKey[]) =>
  sites.some((site) => isSameOrigin(url, currentEnvConfig[site]));

/**
 * A foreign page can send its web view on to an account page with somebody else's session, and so sign the
 * customer in to that account. Only a web view that began at the retailer's may say who the customer is.
 */
export const maySignIn = (directUrl: string | undefined) => !directUrl || isRetailerOrigin(directUrl);

export function isPaymentView(url: string) {
  const { PaymentMerchant, DoProcess, TWOC2PFrontEnd, paymentInfo, payment } = ShopifyUrlPath;
  return (
    containsAny(url, [PaymentMerchant, DoProcess, TWOC2PFrontEnd]) ||
    (url.includes(paymentInfo) && url.includes(payment))
  );
}

export const isCheckoutView = (url: string) => url.includes(currentEnvConfig[CHECKOUT_STANDALONE_URL]);

export const isWalletPage = (url: string | undefined) => containsAny(url, tmwPathsList);

/** The sign-in and registration pages must not find a former customer's cookies. */
export const sharesCookies = (url: string) => !url.includes('/auth');

/**
 * A link for the dialler, the wallet app or the chat app. Only scheme and host count: a word in the query
 * must not get an address of any scheme handed to the system.
 */
export function isForAnotherApp(url: string) {
  if (/^tel:/i.test(url)) return true;
  if (!isWebAddress(url)) return url.startsWith(`${TrueMoneyUrlPath.ascend}:`);
  const { hostname } = new URL(url);
  return hostname.includes(TrueMoneyUrlPath.ascend) || `.${hostname}`.endsWith(`.${ShopifyUrlPath.line}`);
}
