import { BASKET_DEEPLINK_VAL, EXPRESS_HOME_DEEPLINK_VALUE } from '@/configuration/constants/values';
import { isRetailerOrigin } from '@/configuration/environment';
import { ownValue } from '@/core/ownValue';
import { LUCKY_DRAW_NAME } from '@/features/loyalty/constants';
import { WebViewType } from '@/features/webView/constants';
import type { UnifiedDeepLink } from '@/platform/attribution/types';
import { afParamsToRouteParams } from '@/tracking/afParamsToRouteParams';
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
import { inAppLanguage, videoListQuery, videoPlayerQuery, withMobileView } from './webPages';

// A path carries no session: the path table adds it, where it is due, when the path is opened.

type PathBuilders = Record<string, (argument: string) => string>;

const PLAIN_VALUES = [
  'message-center',
  'loyalty-dashboard',
  'loyalty-reward-campaign',
  'refund-options',
  LUCKY_DRAW_NAME,
  EXPRESS_HOME_DEEPLINK_VALUE,
  BASKET_DEEPLINK_VAL,
];
const PLAIN_VALUES_OF_TEXT = [...PLAIN_VALUES, 'fundova-promotional', 'fp', 'bank-pair'];

const PATHS_BY_ID: PathBuilders = {
  category: (categoryId) => pathWith('/category', { categoryId }),
  subcategory: (subCategoryId) => pathWith('/subCategory', { subCategoryId }),
  collection: (collectionId) => pathWith('/products', { collectionId }),
};

function orderPath(argument: string) {
  const [orderId, name = '', feedback] = argument.split('|');
  return pathWith('/order-history', {
    orderId,
    orderNumber: orderId,
    orderName: `#${name}`,
    showFeedback: String(feedback === 'true'),
  });
}

function webPagePath(argument: string, isOnboarding = false) {
  const [address = '', headerTitle] = argument.split('|');
  const target = inAppLanguage(address);
  return pathWith(isOnboarding ? '/onbwebview' : '/webview', {
    directUrl: isOnboarding ? withMobileView(target) : target,
    type: WebViewType.directUrl,
    headerTitle,
    shouldWebViewClose: 'true',
  });
}

const ATTRIBUTION_PATHS: PathBuilders = {
  ...PATHS_BY_ID,
  'order-history': orderPath,
  'video-player': (argument) => pathWith('/videoplayer', videoPlayerQuery(argument)),
  'vertical-video-list': (argument) =>
    pathWith('/VideoList', { ...videoListQuery(argument), shouldWebViewClose: 'true' }),
};

function defaultPath(value: string, argument: string) {
  const query = afParamsToRouteParams(encodeQueryText(argument));
  return `/${encodeQueryText(value)}${query ? `?${query}` : ''}`;
}

export function normalizeAppsFlyerUnifedDeepLink({ data }: Pick<UnifiedDeepLink, 'data'>) {
  const value = asText(data?.deep_link_value);
  const argument = asText(data?.deep_link_sub1);
  if (!value) return '';
  if (PLAIN_VALUES.includes(value)) return withAppPrefix(`/${value}`);
  if (value === 'openweblink') return withAppPrefix(webPagePath(argument, data?.webview === 'onboarding'));
  return withAppPrefix(ownValue(ATTRIBUTION_PATHS, value)?.(argument) ?? defaultPath(value, argument));
}

const rawParameter = (text: string, name: string) => new RegExp(`[?&]${name}=([^&]*)`).exec(text)?.[1] ?? '';

function decodedArgument(text: string) {
  try {
    return decodeURIComponent(rawParameter(text, 'deep_link_sub1'));
  } catch {
    return '';
  }
}

/** A number in anybody else's address, such as a year, is no product. */
const mayNameProduct = (text: string) =>
  isRetailerOrigin(text) || /(^|\.)onelink\./.test(new URL(text).hostname);

/** Empty when the link lacks a readable argument that its value needs. */
function pathOfText(text: string) {
  const value = rawParameter(text, 'deep_link_value');
  if (PLAIN_VALUES_OF_TEXT.includes(value)) return `/${value}`;
  if (value === 'order-history' || value === 'openweblink') {
    const argument = decodedArgument(text);
    return argument && (value === 'openweblink' ? webPagePath(argument) : orderPath(argument));
  }

  const { productId: id } = isProductIdInAppsflyerUrl(text);
  const fallback =
    value === 'product' || (id && mayNameProduct(text))
      ? pathWith('/product', { productId: id })
      : '/category';
  return ownValue(PATHS_BY_ID, value)?.(id) ?? fallback;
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
