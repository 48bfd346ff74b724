import { call, delay, put, race } from 'typed-redux-saga';
import {
  OSTELO_DOMAIN,
  OSTELO_LOGIN,
  OSTELO_REGISTRATION,
  SELLER_JOIN_LINK,
  SUPPORT_LINE_APP_ID,
  SUPPORT_LINE_APP_URL,
  SUPPORT_PHONE,
} from '@/configuration/configKeys';
import { PHONE_URL } from '@/configuration/constants/product';
import { currentEnvConfig } from '@/configuration/environment';
import { checkAppErrorAction } from '@/core/actions';
import { describeFailure } from '@/core/describeFailure';
import { outcomeOf } from '@/core/outcomes';
import { onEvery, onLatest } from '@/core/watchers';
import { getHomePageStructureAction } from '@/features/home/actions';
import { getOrderListAction } from '@/features/orders/actions';
import { RECENT_ORDERS_LIMIT } from '@/features/orders/constants';
import { translator } from '@/localisation/translator';
import { trackEventAction, trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { AnalyticEvents, ERR_EVENT_METHODS, SourceEvents, StatusEventType } from '@/tracking/events';
import { trackError } from '@/tracking/trackError';
import * as actions from './actions';
import { encodeDataForOstelo } from './encodeDataForOstelo';
import { openURL } from './outsideLinks';

const openWebLink = (url: string) =>
  void openURL(url, translator.t('global.message.httpLinkNotSupported'), true);
const openPortal = (url: string) => openWebLink(`${url}?data=${encodeDataForOstelo()}`);
const reasonOf = (failure: unknown) => describeFailure(failure instanceof Error ? failure.message : failure);

function* appErrorSaga(action: ReturnType<typeof checkAppErrorAction>) {
  yield* put(actions.setLoadingAction(false));
  trackError(action);
}

function* openOsteloLinkSaga() {
  const name = AnalyticEvents.OSTELO_CLICK;
  try {
    openPortal(currentEnvConfig[OSTELO_DOMAIN] + currentEnvConfig[OSTELO_LOGIN]);
    yield* put(trackEventAction({ name }));
  } catch (failure) {
    yield* put(
      trackEventAction({
        name,
        dict: { error: reasonOf(failure), triggeredMethod: ERR_EVENT_METHODS.OSTELO_CLICK },
      }),
    );
    trackError(failure);
  }
}

function* openJoinOsteloLinkSaga() {
  const click = (properties: object) =>
    trackSDKEventAction(AnalyticsEvents.Onboarding.JOIN_OSTELO_CLICK, {
      sourceEvent: SourceEvents.AccountPageMenu,
      ...properties,
    });
  try {
    const url = currentEnvConfig[OSTELO_DOMAIN] + currentEnvConfig[OSTELO_REGISTRATION];
    openPortal(url);
    yield* put(click({ url, status: StatusEventType.SUCCESS }));
  } catch (failure) {
    yield* put(click({ status: StatusEventType.FAILED, error: reasonOf(failure) }));
    trackError(failure);
  }
}

function* openLineAppSaga() {
  const url = currentEnvConfig[SUPPORT_LINE_APP_URL] + currentEnvConfig[SUPPORT_LINE_APP_ID];
  void openURL(url, translator.t('more.message.lineAppNotSupported'));
  yield* put(trackEventAction({ name: AnalyticsEvents.Onboarding.LINE_APP_CLICK }));
}

function* openJoinSellerLinkSaga() {
  openWebLink(currentEnvConfig[SELLER_JOIN_LINK]);
  yield* put(trackEventAction({ name: AnalyticEvents.JOIN_SELLER_CLICK }));
}

function* openSupportPhoneSaga() {
  void openURL(PHONE_URL + currentEnvConfig[SUPPORT_PHONE], translator.t('more.message.phoneNotSupported'));
  yield* put(trackEventAction({ name: AnalyticEvents.PHONE_SUPPORT_CLICK }));
}

/** The home page shows its refresh state for at most this time, even if the new content has not arrived. */
const LONGEST_REFRESH_MS = 5000;

/**
 * Loads the home page and the recent orders again. Ends when the home page has loaded, because the home page shows its refresh
 * state until this saga ends.
 */
function* refreshAppDataSaga() {
  const homePage = outcomeOf(getHomePageStructureAction());
  yield* put(getOrderListAction({ limit: RECENT_ORDERS_LIMIT }));
  yield* race([call(() => homePage), delay(LONGEST_REFRESH_MS)]);
}

export const appSagas = [
  onEvery(checkAppErrorAction, appErrorSaga),
  onLatest(actions.openOsteloLinkAction, openOsteloLinkSaga),
  onLatest(actions.openJoinOsteloLinkAction, openJoinOsteloLinkSaga),
  onLatest(actions.openLineAppAction, openLineAppSaga),
  onLatest(actions.openJoinSellerLinkAction, openJoinSellerLinkSaga),
  onLatest(actions.openSupportPhoneAction, openSupportPhoneSaga),
  onLatest(actions.refreshAppDataAction, refreshAppDataSaga),
];
