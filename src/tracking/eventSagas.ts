import { call, put, select } from 'typed-redux-saga';
import { currentEnv } from '@/configuration/environment';
import type { RootState } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectMultiStoreSelectedStoreCode } from '@/features/location/selectors';
import { device } from '@/platform/device';
import { push } from '@/platform/push';
import {
  type analyticSDKAction,
  storeEventAction,
  type trackAppStateEventAction,
  type trackBulkEventAction,
  trackEventAction,
  type trackPageViewEventAction,
  type trackScreenAction,
} from './actions';
import { analyticSDK } from './analyticSDK';
import {
  addQueryAndSourceEventInBasketItem,
  reduceBasketsDataForAnalyticFromFavouriteList,
} from './basketRecords';
import { AnalyticsEvents } from './catalogue';
import { bulkContext, catalogueContext, eventContext, focusedRouteName } from './context';
import { allowAppToTrackIDFA, getClientDeviceId, getFakeDeviceIDForTrackingPurpose } from './deviceIdentity';
import { enabledAnalytics } from './enabledAnalytics';
import { isEventLogKept, storeLocalAnalyticValues } from './eventLog';
import { AnalyticEvents, TrackEventType } from './events';
import { ALL_MASKS, asConsented } from './masking';
import { pageViewProperties } from './pageView';
import { trackEvent, trackScreen } from './trackEvent';
import type { BulkEventPayload, PageAnalytic } from './types';

const wholeState = (state: RootState) => state;

export function* trackEventSaga({ payload }: ReturnType<typeof trackEventAction>) {
  if (!enabledAnalytics()) return;
  const pageName = focusedRouteName();
  const deviceId = (yield* call(allowAppToTrackIDFA))
    ? getClientDeviceId()
    : getFakeDeviceIDForTrackingPurpose();
  // Do not wait for anything between this line and `trackEvent`. If a customer without consent logged out in the meantime, the
  // customer's data would be sent unmasked.
  const context = yield* select(eventContext, { pageName, deviceId });
  trackEvent({ name: payload.name, dict: { ...context, ...payload.dict } });
}

export function* analyticSDKSaga({ payload }: ReturnType<typeof analyticSDKAction>) {
  if (!enabledAnalytics()) return;
  const context = yield* select(catalogueContext, {
    pageName: focusedRouteName(),
    deviceId: getClientDeviceId(),
  });
  const properties = asConsented({ ...context, ...payload.properties });
  void analyticSDK.track(payload.eventName, properties);
  if (yield* select(isEventLogKept))
    yield* put(storeEventAction({ eventName: payload.eventName, properties }));
}

function checkoutBatch(state: RootState, { basketLineItem }: BulkEventPayload) {
  const common = { fromExpress: selectIsExpressMode(state), ...bulkContext(state) };
  const items = addQueryAndSourceEventInBasketItem(
    basketLineItem ?? [],
    state.search.basketItemQueries.basketItemQuery,
  );
  return {
    event: AnalyticsEvents.Basket.CHECKOUT_ITEM_COMPLETED,
    items: items.map((item) => ({ ...common, ...item })),
  };
}

function addToBasketBatch(state: RootState, { basketLineItem, sourceEvent, pageName }: BulkEventPayload) {
  const common = { ...bulkContext(state), ...(pageName && { pageName }) };
  const items = reduceBasketsDataForAnalyticFromFavouriteList(basketLineItem ?? []);
  return {
    event: AnalyticsEvents.Basket.ADD_TO_BASKET,
    items: items.map((item, indexClicked) => ({ sourceEvent, ...item, ...common, indexClicked })),
  };
}

/** Sends the batch even if analytics is switched off or the batch is empty. */
export function* trackBulkEventSaga({ payload }: ReturnType<typeof trackBulkEventAction>) {
  const state = yield* select(wholeState);
  const batch = (payload.sourceEvent ? addToBasketBatch : checkoutBatch)(state, payload);
  const event = batch.event;
  const items = batch.items.map(asConsented);
  void analyticSDK.trackBulkEvent(event, String(state.account.data.customerId || ''), items);
  if (!isEventLogKept(state)) return;
  for (const item of items) storeLocalAnalyticValues(event, item);
}

export function* trackScreenSaga({ payload }: ReturnType<typeof trackScreenAction>) {
  if (!enabledAnalytics()) return;
  const deviceId = (yield* call(allowAppToTrackIDFA))
    ? device.getUniqueId()
    : getFakeDeviceIDForTrackingPurpose();
  trackScreen({
    name: payload.name,
    dict: { ...payload.dict, deviceId, email: ALL_MASKS.email, environment: currentEnv },
  });
}

export function* trackAppStateEventSaga({ payload }: ReturnType<typeof trackAppStateEventAction>) {
  yield* put(
    trackEventAction({ name: payload === 'active' ? AnalyticEvents.APP_OPEN : AnalyticEvents.APP_CLOSE }),
  );
}

function* trackGlobalEvent(name: string, eventType: string, record: PageAnalytic) {
  const storeCode = (yield* select(selectMultiStoreSelectedStoreCode)) || '';
  yield* put(trackEventAction({ name, dict: pageViewProperties(record, { eventType, storeCode }) }));
}

export function* trackPageViewEventSaga({ payload }: ReturnType<typeof trackPageViewEventAction>) {
  yield* trackGlobalEvent(AnalyticEvents.PAGE_VIEW, TrackEventType.VIEW, payload);
  if (payload.currentPage) push.addTrigger(AnalyticEvents.PAGE_VIEW, payload.currentPage);
}
