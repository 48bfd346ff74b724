import { currentEnvConfig, isRetailerOrigin } from '@/configuration/environment';
import { storeFacade } from '@/core/storeFacade';
import { getAnalyticsAttributes } from '@/features/account/launchers';
import { getUserAgreementsAction } from '@/features/privacy/actions';
import { ConsentFlow } from '@/features/privacy/types';
import { isOnSite, isWebAddress } from '@/features/webView/addresses';
import { WebViewType } from '@/features/webView/constants';
import type { VideoPlayerParams, WebViewParams, WebViewV2Params } from '@/features/webView/types';
import { viewerIdentity, withIdentity } from '@/features/webView/video/videoPages';
import { LOCALE } from '@/localisation/language';
import { currentLanguage } from '@/localisation/translator';
import { Routes } from '../routes';
import { parseQuery, type Query } from './linkText';

// Query parameters that a link must not set, because anybody can write a link. The app adds them itself, and only for the
// retailer's pages.
const SUPPLIED_BY_APP = /^(sessionId|callbackURI|deviceId|appVersion)$/i;

const currentSessionId = () => storeFacade.getState()?.auth.session?.sessionId ?? '';

/**
 * Removes the query parameters that a link must not set, and adds the parameters in `added`. Other parameters stay unchanged.
 */
function withOwnQuery(address: string, added: string[] = []) {
  const [, page = '', query = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(address) ?? [];
  const isAllowed = (pair: string) => Object.keys(parseQuery(pair)).some((key) => !SUPPLIED_BY_APP.test(key));
  const pairs = [...query.split('&').filter(isAllowed), ...added];
  return (pairs.length > 0 ? `${page}?${pairs.join('&')}` : page) + fragment;
}

// Removes tab characters and line breaks, because browsers ignore them in a URL. Otherwise, "session\tId" would pass the check
// and then be read as "sessionId".
const withoutControls = (address: string) => address.replace(/[\t\n\r]/g, '');

export const inAppLanguage = (address: string) => address.replace('/{lang}', `/${currentLanguage()}`);

export function withMobileView(address: string) {
  const [page = '', ...fragment] = address.split('#');
  return [`${page}${page.includes('?') ? '&' : '?'}view=mobile`, ...fragment].join('#');
}

/** Returns the web view's parameters for a link, or undefined if the link has no web address. */
export function webPage({ directUrl = '', headerTitle, shouldWebViewClose }: Query) {
  if (!isWebAddress(directUrl)) return undefined;
  return {
    type: WebViewType.directUrl,
    directUrl: isRetailerOrigin(directUrl) ? withOwnQuery(withoutControls(directUrl)) : directUrl,
    headerTitle,
    ...(shouldWebViewClose && { shouldWebViewClose: shouldWebViewClose === 'true' }),
  } satisfies WebViewParams;
}

/**
 * Returns the web view's parameters for a link from outside the app. A page of another website always gets the app's header and
 * a close button. Without them, the page could pretend to be the app, and on iOS there would be no way out.
 */
export function linkedPage(query: Query): (WebViewParams & { directUrl: string }) | undefined {
  const page = webPage(query);
  if (!page || isRetailerOrigin(page.directUrl)) return page;
  return { ...page, isHeaderHidden: false, isHeaderRightBtnEnabled: true };
}

const isAccountPage = (address: string) =>
  isOnSite(address, 'WEB_AUTH_URL') && new URL(address).pathname.includes(currentEnvConfig.ACCOUNT_WEB_URL);

export function onboardingPage(query: Query): WebViewV2Params | undefined {
  const page = webPage(query);
  if (!page || !isRetailerOrigin(page.directUrl)) return page;
  const { callbackURL } = getAnalyticsAttributes(storeFacade.getState()?.multiStore.zipCode);
  const session = isAccountPage(page.directUrl)
    ? [`sessionId=${encodeURIComponent(currentSessionId())}`]
    : [];
  return { ...page, directUrl: withOwnQuery(page.directUrl, [...session, `callbackURI=${callbackURL}`]) };
}

export function webPageQuery(argument: string): Query {
  const [address = '', headerTitle] = argument.split('|');
  return {
    directUrl: inAppLanguage(address),
    type: WebViewType.directUrl,
    headerTitle,
    shouldWebViewClose: 'true',
  };
}

export const videoListQuery = (argument: string): Query => ({
  directUrl: `${currentEnvConfig.MESSAGE_CENTER_URL}/${currentLanguage()}/vertical-video-list`,
  type: WebViewType.directUrl,
  headerTitle: argument.split('|')[0],
});

export function videoListPage(query: Query): WebViewParams | undefined {
  const page = linkedPage(query);
  if (!page || !isOnSite(page.directUrl, 'MESSAGE_CENTER_URL')) return page;
  return { ...page, directUrl: withIdentity(page.directUrl, currentSessionId()) };
}

export function videoPlayerQuery(argument: string): Query {
  const [videoId = '', videoToken = '', videoImage = ''] = argument.split('|');
  const video = { videoId, videoToken, videoImage };
  return { ...video, url: `/${currentLanguage()}/video-player?${new URLSearchParams(video)}` };
}

/**
 * Returns the parameters of the video player. `url` must begin with "/", because it is appended to the message center's
 * address. Any other text could change the host name.
 */
export function videoPlayerPage({
  url = '',
  videoId,
  videoToken,
  videoImage,
}: Query): VideoPlayerParams | undefined {
  if (!url.startsWith('/')) return undefined;
  const video = { url: withOwnQuery(withoutControls(url)), videoId, videoToken, videoImage };
  return { ...video, ...viewerIdentity(currentSessionId()) };
}

export function openFundovaPromotion(
  navigate: (name: typeof Routes.WebViewV2, params: WebViewV2Params) => void,
) {
  const { FUNDOVA_PROMOTIONAL_EN, FUNDOVA_PROMOTIONAL_TH } = currentEnvConfig;
  storeFacade.dispatch(getUserAgreementsAction({ fundovaFlow: true }));
  navigate(Routes.WebViewV2, {
    type: WebViewType.directUrl,
    directUrl: withMobileView(
      currentLanguage() === LOCALE.TH ? FUNDOVA_PROMOTIONAL_TH : FUNDOVA_PROMOTIONAL_EN,
    ),
    prevRoute: Routes.AppDeepLink,
    prevRouteParams: { flow: ConsentFlow.FUNDOVA },
    headerTitle: '',
    isHeaderHidden: false,
    shouldWebViewClose: true,
  });
}
