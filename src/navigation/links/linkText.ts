import { getCurrentEnvConfig } from '@/configuration/environment';

const { DEEPLINK_PREFIX, DEEPLINK_PREFIX_WEB_PROD, DEEPLINK_PREFIX_WEB_QA } = getCurrentEnvConfig();

export const DEEPLINK_PREFIXES = [DEEPLINK_PREFIX, DEEPLINK_PREFIX_WEB_PROD, DEEPLINK_PREFIX_WEB_QA];

export const withAppPrefix = (path: string) => DEEPLINK_PREFIX + path;

export type Query = Record<string, string | undefined>;

function parseUrl(text: string) {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}

export const checkIfValidUrl = (text: string) => parseUrl(text) !== undefined;

function takeApart(link: string) {
  const url = parseUrl(link);
  if (!url) return undefined;
  const address = url.origin + url.pathname;
  const prefix = DEEPLINK_PREFIXES.find((known) => known && `${address}/`.startsWith(`${known}/`));
  return prefix ? { prefix, path: (address.slice(prefix.length) || '/') + url.search } : undefined;
}

/**
 * Returns the path and the query of a link without the app's prefix. Returns undefined if the link has none of the app's
 * prefixes.
 */
export const withoutPrefix = (link: string) => takeApart(link)?.path;

/** Whether the link leads to the web shop. Returns false for links with the app's own prefix. */
export const isOfWebShop = (link: string) => (takeApart(link)?.prefix ?? DEEPLINK_PREFIX) !== DEEPLINK_PREFIX;

/** If a key occurs twice, the later value is used. */
export const parseQuery = (query: string): Query => Object.fromEntries(new URLSearchParams(query));

/** Encodes only the characters that would end or change a value, so that paths stay readable. */
export const encodeQueryText = (text: string) => text.replace(/[%&#+]/g, encodeURIComponent);

export function pathWith(path: string, params: Query) {
  const pairs = Object.entries(params).map(([key, value = '']) => `${key}=${encodeQueryText(value)}`);
  return pairs.length > 0 ? `${path}?${pairs.join('&')}` : path;
}

/** Splits a link into its path and its parameters. Everything after a second "?" is ignored. */
export function extractPathAndParams(text?: string | null) {
  const [path = '', query = ''] = (text ?? '').split('?');
  return { path, params: parseQuery(query) };
}

/** Returns the target that a push message or an in-app message names, and the value of its first parameter. */
export const targetOf = ({ path, params }: ReturnType<typeof extractPathAndParams>) =>
  [path, Object.values(params)[0] ?? ''] as const;

export const extractFlexiPageHandleNameFromDeepLink = (text: string) =>
  /flexiPageHandle%2C([\w-]+)/.exec(text)?.[1] ?? '';

export const isOneLinkShortUrl = (text: string) => /^https?:\/\/[^/?]+\/[^/?]+\/[^/]+$/.test(text);

export const isProductIdInAppsflyerUrl = (text: string) => ({
  productId: /[-=](\d+)[&?]/.exec(text)?.[1] ?? '',
  isOneLinkUrl: text.includes('onelink'),
});

/**
 * Converts a value from a push message or from a link to text. The value may be anything, so lists and objects give an empty
 * text.
 */
export const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? String(value) : '';
