import { isRetailerOrigin } from '@/configuration/environment';
import type { UnifiedDeepLink } from '@/platform/attribution/types';
import { afParamsToRouteParams } from '@/tracking/afParamsToRouteParams';
import { linkOf, pathOf } from './linkTable';
import {
  asText,
  checkIfValidUrl,
  encodeQueryText,
  isOneLinkShortUrl,
  isProductIdInAppsflyerUrl,
  pathWith,
  withAppPrefix,
  withoutPrefix,
} from './linkText';
import { webPageQuery, withMobileView } from './webPages';

// The paths that this file returns never contain the session id. When the app opens a path, `linkTable.ts` adds the session id
// for the pages that may get it.

function defaultPath(value: string, argument: string) {
  const query = afParamsToRouteParams(encodeQueryText(argument));
  return `/${encodeQueryText(value)}${query ? `?${query}` : ''}`;
}

export function normalizeAppsFlyerUnifedDeepLink({ data }: Pick<UnifiedDeepLink, 'data'>) {
  const value = asText(data?.deep_link_value);
  const argument = asText(data?.deep_link_sub1);
  if (!value) return '';
  if (value === 'openweblink' && data?.webview === 'onboarding') {
    const { directUrl = '', ...query } = webPageQuery(argument);
    return withAppPrefix(pathWith('/onbwebview', { directUrl: withMobileView(directUrl), ...query }));
  }
  const query = linkOf(value)?.query?.(argument);
  return withAppPrefix(query ? pathWith(pathOf(value), query) : defaultPath(value, argument));
}

const rawParameter = (text: string, name: string) => new RegExp(`[?&]${name}=([^&]*)`).exec(text)?.[1] ?? '';

function decodedArgument(text: string) {
  try {
    return decodeURIComponent(rawParameter(text, 'deep_link_sub1'));
  } catch {
    return '';
  }
}

/**
 * Whether a number in the URL may be a product id. Returns true only for the retailer's websites and for links from
 * advertisements.
 */
const mayNameProduct = (text: string) =>
  isRetailerOrigin(text) || /(^|\.)onelink\./.test(new URL(text).hostname);

/** Returns the in-app path for a link. Returns an empty text if the link needs an argument that is missing or invalid. */
function pathOfText(text: string) {
  const value = rawParameter(text, 'deep_link_value');
  const { inText, query } = linkOf(value) ?? {};
  const { productId: id } = isProductIdInAppsflyerUrl(text);
  if (inText === 'plain') return pathOf(value);
  if (inText) {
    const argument = inText === 'byId' ? id : decodedArgument(text);
    return argument || inText === 'byId' ? pathWith(pathOf(value), query?.(argument) ?? {}) : '';
  }
  const isProduct = value === 'product' || (id && mayNameProduct(text));
  return isProduct ? pathWith('/product', { productId: id }) : '/category';
}

export function normalizeUnifedDeepLink(text?: string | null) {
  const path = text ? pathOfText(text) : '';
  return path && withAppPrefix(path);
}

export function getInAppPathFromDeeplinkUri(text: string) {
  if (!checkIfValidUrl(text)) return null;
  const link = isOneLinkShortUrl(text)
    ? new URL(text).searchParams.get('link')
    : normalizeUnifedDeepLink(text);
  return link ? withoutPrefix(link) : null;
}
