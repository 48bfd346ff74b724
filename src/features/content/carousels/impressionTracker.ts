import { getFirebaseRemoteConfigValue } from '@/configuration/flags/getFeatureToggle';
import { FIREBASE_CAROUSEL_IMPRESSION_EVENT_DELAY } from '@/configuration/flags/valueKeys';
import { CAROUSEL_IMPRESSION_EVENT_DELAY } from './constants';

export const getCarouselImpressionAnalyticsThreshold = () =>
  getFirebaseRemoteConfigValue(FIREBASE_CAROUSEL_IMPRESSION_EVENT_DELAY)?.asNumber() ||
  CAROUSEL_IMPRESSION_EVENT_DELAY;

/** The carousel when an impression starts. `send` reports its products of that moment, even if they have changed since. */
type Snapshot = { send: () => void; isFocused: () => boolean; isRecommendation: boolean };

/**
 * Sends one impression each time the carousel comes into view: after a delay, or immediately if the customer presses something
 * in the carousel earlier.
 */
export function createImpressionTracker(takeSnapshot: () => Snapshot) {
  let isCounted = false;
  let wasSentByPress = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function clearTimer() {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    wasSentByPress = false;
  }

  function send({ send: sendEvent, isFocused, isRecommendation }: Snapshot) {
    sendEvent();
    if (isRecommendation && isFocused()) clearTimer();
  }

  function onChangeInView(inView: boolean) {
    if (!inView) {
      isCounted = false;
      return;
    }
    const delay = getCarouselImpressionAnalyticsThreshold();
    setTimeout(() => {
      isCounted = true;
    }, delay);
    if (isCounted) return;

    clearTimer();
    const snapshot = takeSnapshot();
    timer = setTimeout(
      () => (snapshot.isFocused() && !wasSentByPress ? send(snapshot) : clearTimer()),
      delay,
    );
  }

  function onClickTrackImpression() {
    wasSentByPress = !isCounted;
    if (isCounted) return;
    clearTimer();
    send(takeSnapshot());
    isCounted = true;
  }

  return { onChangeInView, onClickTrackImpression };
}
