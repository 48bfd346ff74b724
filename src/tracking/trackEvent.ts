import { enabledAnalytics } from './enabledAnalytics';
import { asConsented, maskProperties } from './masking';
import { segmentClient } from './segmentClient';
import { isErrorEvent, trackErrorEvent } from './trackError';
import type { TrackEventPayload } from './types';

/**
 * Masks and sends an event, but adds no common properties. Features dispatch `trackEventAction` instead, which adds the common
 * properties.
 */
export function trackEvent({ name, dict }: TrackEventPayload) {
  if (!enabledAnalytics()) return;
  const masked = dict && asConsented(dict);
  void segmentClient.track(name, masked);
  if (isErrorEvent(name)) trackErrorEvent(name, masked);
}

export function trackScreen({ name, dict }: TrackEventPayload) {
  if (enabledAnalytics()) void segmentClient.screen(name, dict && maskProperties(dict, false));
}
