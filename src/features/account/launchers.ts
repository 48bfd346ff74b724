import type { Dispatch } from '@reduxjs/toolkit';
import {
  ACCOUNT_WEB_URL,
  CREATE_ACCOUNT_WEB_URL,
  LOGIN_WEB_URL,
  WEB_AUTH_URL,
} from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { outcomeOf } from '@/core/outcomes';
import { storeFacade } from '@/core/storeFacade';
import { showFailure } from '@/design/flashMessage/outcomeMessages';
import { checkForExistingTovakIdAction } from '@/features/membership/actions';
import { selectCardsStanding } from '@/features/membership/selectors';
import { WebViewType } from '@/features/webView/constants';
import type { WebViewV2Params } from '@/features/webView/types';
import { currentLanguage } from '@/localisation/translator';
import { watchPlace } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SourceEvents } from '@/tracking/events';

type Navigate = (name: typeof Routes.WebViewV2, params: WebViewV2Params) => void;

/** Pass either `navigation` or `navigate`. */
type Opener = { navigation?: { navigate: Navigate }; navigate?: Navigate };
type Area = { zipcode?: number | string | null };
type SignedIn = { sessionId?: string | null };
type PagePath = typeof ACCOUNT_WEB_URL | typeof LOGIN_WEB_URL | typeof CREATE_ACCOUNT_WEB_URL;

/** Returns the URL to which the sign-in page returns, with the device's data for analytics. The URL is encoded. */
export function getAnalyticsAttributes(zipcode: Area['zipcode']) {
  const query = [
    `deviceId=${device.getUniqueId()}`,
    `appVersion=${device.appVersion}`,
    `OSVersion=${device.osVersion}`,
    `deviceOs=${device.os}`,
    `zipCode=${zipcode ?? ''}`,
  ].join('&');
  return { callbackURL: encodeURIComponent(`${currentEnvConfig[WEB_AUTH_URL]}?${query}`) };
}

const pageAddress = (path: PagePath) =>
  `${currentEnvConfig[WEB_AUTH_URL]}/${currentLanguage()}${currentEnvConfig[path]}`;
const callbackQuery = (zipcode: Area['zipcode']) =>
  `callbackURI=${getAnalyticsAttributes(zipcode).callbackURL}`;

function openAccountPage({ navigation, navigate }: Opener, page: WebViewV2Params) {
  const params = { type: WebViewType.directUrl, shouldWebViewClose: true, ...page };
  navigation?.navigate(Routes.WebViewV2, params);
  navigate?.(Routes.WebViewV2, params);
}

export function onPressProfile({
  dispatch,
  zipcode,
  sessionId,
  ...opener
}: Opener & Area & SignedIn & { dispatch?: Dispatch }) {
  const url = pageAddress(ACCOUNT_WEB_URL);
  dispatch?.(
    trackSDKEventAction(AnalyticsEvents.Onboarding.OPEN_PROFILE_WEBVIEW, {
      url,
      sourceEvent: SourceEvents.AccountPageMenu,
    }),
  );
  openAccountPage(opener, {
    directUrl: `${url}?view=mobile&sessionId=${sessionId ?? ''}&${callbackQuery(zipcode)}`,
    headerTitle: 'webview.title.profile',
    shouldWebViewClose: false,
  });
}

const lacksCard = () => storeFacade.getState()?.accountLinkage.cards.length === 0;
const areCardsKnown = () => {
  const state = storeFacade.getState();
  return !!state && selectCardsStanding(state) === 'loaded';
};

/**
 * Opens the page that creates a membership card. First loads the cards again, because the customer may have received a card at
 * a counter or on another phone. A second card would not have the points of the first.
 */
export async function onPressCreateTMID({ sessionId, ...opener }: Opener & SignedIn) {
  if (sessionId && lacksCard()) {
    const isStillHere = watchPlace();
    const { is } = await outcomeOf(checkForExistingTovakIdAction());
    // After a double tap, only the second call opens the page.
    if (is === 'dropped' || !isStillHere() || !lacksCard()) return;
    if (!areCardsKnown()) return showFailure();
  }
  openAccountPage(opener, {
    directUrl: `${pageAddress(ACCOUNT_WEB_URL)}/membership?view=mobile&sessionId=${sessionId ?? ''}`,
    headerTitle: 'webview.title.generateTMID',
  });
}

export function onPressLoginV2({
  zipcode,
  prevRoute,
  prevRouteParams,
  ...opener
}: Opener & Area & Pick<WebViewV2Params, 'prevRoute' | 'prevRouteParams'>) {
  openAccountPage(opener, {
    directUrl: `${pageAddress(LOGIN_WEB_URL)}?view=mobile&${callbackQuery(zipcode)}`,
    headerTitle: 'webview.title.account',
    prevRoute,
    prevRouteParams,
  });
}

export function onPressCreateAccountV2({ zipcode, ...opener }: Opener & Area) {
  openAccountPage(opener, {
    directUrl: `${pageAddress(CREATE_ACCOUNT_WEB_URL)}?view=mobile&${callbackQuery(zipcode)}`,
    headerTitle: 'webview.title.account',
  });
}
