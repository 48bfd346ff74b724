/*
 * Creates the Segment client once, when the module is first imported.
 */
import { ANALYTICS_HOST, currentEnvConfig } from '@/configuration/environment';
import { storeFacade } from '@/core/storeFacade';
import { analytics } from '@/platform/analytics';
import { enabledAnalytics } from './enabledAnalytics';
import { selectCustomProperties } from './selectors';

/**
 * Read a single time, so the custom properties are a snapshot from the import. If there is no
 * state yet, both flags start as false.
 */
const state = storeFacade.getState();

export const writeKey = currentEnvConfig.SEGMENT_ANALYTICS_KEY ?? '';

export const segmentClient = analytics.createClient({
  writeKey,
  host: ANALYTICS_HOST,
  trackAppLifecycleEvents: enabledAnalytics(),
  collectDeviceId: false,
  trackDeepLinks: true,
  customProperties: state ? selectCustomProperties(state) : { isLoggedIn: false, hasTMID: false },
});
