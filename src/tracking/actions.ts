import { createAction } from '@reduxjs/toolkit';
import type {
  BulkEventPayload,
  CatalogueEvent,
  EventProperties,
  PageAnalytic,
  TrackEventPayload,
} from './types';

type CustomerId = string | number | null | undefined;

export const identifyAnalyticsUserAction = createAction<{ customerId?: CustomerId }>(
  'IDENTIFY_ANALYTICS_USER',
);
export const identifySegmentAnalyticsAction = createAction<CustomerId>('IDENTIFY_SEGMENT_ANALYTICS_USER');

/** Tracks an event from `events.ts`. The event log in the debug menu does not show it. */
export const trackEventAction = createAction<TrackEventPayload>('TRACK_EVENT');

export const analyticSDKAction = createAction<CatalogueEvent>('ANALYTIC_SDK_TRACK_EVENT');
/** Tracks an event from `catalogue.ts`. The event log in the debug menu shows it. */
export const trackSDKEventAction = (eventName: string, properties?: EventProperties) =>
  analyticSDKAction({ eventName, properties });

export const trackBulkEventAction = createAction<BulkEventPayload>('BULK_TRACK_EVENT');
export const trackScreenAction = createAction<TrackEventPayload>('TRACK_SCREEN');
export const trackAppStateEventAction = createAction<string>('TRACK_APP_STATE');
export const trackPageViewEventAction = createAction<PageAnalytic>('TRACK_PAGE_VIEW_EVENT');

/** `storeEventAction` adds an event to the event log of the debug menu. `removeEventAction` clears the log. */
export const storeEventAction = createAction<CatalogueEvent>('STORE_EVENT');
export const removeEventAction = createAction<object | undefined>('REMOVE_EVENT');
