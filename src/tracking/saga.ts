/*
 * Connects the analytics actions to the sagas that handle them. Each pair is wrapped so that a
 * failing worker ends quietly and the watcher can take the next action.
 */
import { call } from 'redux-saga/effects';
import { onEvery, type Watcher } from '@/core/watchers';
import {
  analyticSDKAction,
  identifyAnalyticsUserAction,
  identifySegmentAnalyticsAction,
  trackAppStateEventAction,
  trackBulkEventAction,
  trackEventAction,
  trackPageViewEventAction,
  trackScreenAction,
} from './actions';
import {
  analyticSDKSaga,
  trackAppStateEventSaga,
  trackBulkEventSaga,
  trackEventSaga,
  trackPageViewEventSaga,
  trackScreenSaga,
} from './eventSagas';
import { identifyAnalyticsUserSaga, identifySegmentAnalyticsSaga } from './identify';
import { trackError } from './trackError';

/** Runs a worker for each action. An error in analytics is reported, but not shown to the customer. */
const quietlyOnEvery: typeof onEvery = (trigger, worker) =>
  onEvery(trigger, function* (action) {
    try {
      // Waits for the worker to finish, so errors from its later, asynchronous steps also reach
      // the catch block.
      yield call(worker, action);
    } catch (failure) {
      // The error is not thrown again, so for `onEvery` the worker has ended normally.
      trackError(failure);
    }
  });

/**
 * An action needs an entry here to be handled. Use `quietlyOnEvery` for new ones too, or their
 * errors will leave the worker.
 */
export const analyticsSaga: Watcher[] = [
  quietlyOnEvery(identifyAnalyticsUserAction, identifyAnalyticsUserSaga),
  quietlyOnEvery(identifySegmentAnalyticsAction, identifySegmentAnalyticsSaga),
  quietlyOnEvery(trackEventAction, trackEventSaga),
  quietlyOnEvery(analyticSDKAction, analyticSDKSaga),
  quietlyOnEvery(trackScreenAction, trackScreenSaga),
  quietlyOnEvery(trackAppStateEventAction, trackAppStateEventSaga),
  quietlyOnEvery(trackPageViewEventAction, trackPageViewEventSaga),
  quietlyOnEvery(trackBulkEventAction, trackBulkEventSaga),
];
