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

/** The path and query after the first of the app's prefixes that matches; nothing for anybody else's address. */
export const withoutPrefix = (link: string) => takeApart(link)?.path;

/** Behind the app's own prefix there are no web pages. */
export const isOfWebShop = (link: string) => (takeApart(link)?.prefix ?? DEEPLINK_PREFIX) !== DEEPLINK_PREFIX;

/** Of a key that stands twice the later value holds. */
export const parseQuery = (query: string): Query => Object.fromEntries(new URLSearchParams(query));

/** Encodes only what would end or change a value, so that paths stay readable. */
export const encodeQueryText = (text: string) => text.replace(/[%&#+]/g, encodeURIComponent);

export function pathWith(path: string, params: Query) {
  const pairs = Object.entries(params).map(([key, value = '']) => `${key}=${encodeQueryText(value)}`);
  return pairs.length > 0 ? `${path}?${pairs.join('&')}` : path;
}

/** What follows a second "?" is dropped. */
export function extractPathAndParams(text?: string | null) {
  const [path = '', query = ''] = (text ?? '').split('?');
  return { path, params: parseQuery(query) };
}

/** What a push message or an in-app message names: a target, and the value of its first parameter. */
export const targetOf = ({ path, params }: ReturnType<typeof extractPathAndParams>) =>
  [path, Object.values(params)[0] ?? ''] as const;

export const extractFlexiPageHandleNameFromDeepLink = (text: string) =>
  /flexiPageHandle%2C([\w-]+)/.exec(text)?.[1] ?? '';

export const isOneLinkShortUrl = (text: string) => /^https?:\/\/[^/?]+\/[^/?]+\/[^/]+$/.test(text);

export const isProductIdInAppsflyerUrl = (text: string) => ({
  productId: /[-=](\d+)[&?]/.exec(text)?.[1] ?? '',
  isOneLinkUrl: text.includes('onelink'),
});

/** A field of a push payload or of attribution data, which may hold anything. */
export const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? String(value) : '';
