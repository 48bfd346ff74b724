import { useEffect, useEffectEvent, useRef } from 'react';
import { APPSFLYER_DEEPLINK_FEATURE_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppStateChange } from '@/core/useAppStateChange';
import { closeModals } from '@/design/components/closeModals';
import { attribution } from '@/platform/attribution';
import type { UnifiedDeepLink } from '@/platform/attribution/types';
import { linking } from '@/platform/linking';
import { push } from '@/platform/push';
import type { OpenedNotification } from '@/platform/push/types';
import { initAppsFlyerSDK } from '@/tracking/initAppsFlyerSDK';
import { openOutsideExpress } from '../leftExpress';
import { Routes } from '../routes';
import { autoSelectLocation } from '../startUp/autoSelectLocation';
import { receiveAttributionLink } from './attributionLinks';
import { followLaunchLink, hasLaunchLink } from './launchLink';
import { isOfWebShop, withAppPrefix, withoutPrefix } from './linkText';
import { getNavigateUsingInAppPath } from './pathNavigator';
import { receivePushClick } from './pushClicks';
import { openLinked } from './targets';
import { untilHeard } from './untilHeard';
import { type RoutingHandler, useRoutingHandler } from './useRoutingHandler';
import { waitForStartUp } from './waiting';
import { linkedPage } from './webPages';

const onURL = untilHeard(linking.onURL);
const onNotificationClick = untilHeard(push.onNotificationClick);
const onDeepLink = untilHeard(attribution.onDeepLink);

/**
 * Follows a link that has one of the app's prefixes. The browser gives its page's path without any. A page of the web
 * shop for which the app has no screen is shown as it is.
 */
async function listener(url: string) {
  const link = url.startsWith('/') ? withAppPrefix(url) : url;
  const path = withoutPrefix(link);
  if (!path) return;
  await waitForStartUp();
  closeModals();
  const page = isOfWebShop(link) && linkedPage({ directUrl: link });
  if (!getNavigateUsingInAppPath()?.(path) && page)
    openOutsideExpress(() => openLinked(Routes.WebView, page));
}

/** Only the link that launched the app, or any while none did, gives a visitor a location. */
function subscribe(follow: (url: string) => void) {
  followLaunchLink((url) => {
    autoSelectLocation();
    follow(url);
  });
  return onURL((url) => {
    if (!hasLaunchLink()) autoSelectLocation();
    follow(url);
  });
}

function useAttributionLinks(routingHandler: RoutingHandler, linkingEnabled: boolean) {
  // Mostly unknown at mount: the subscription begins when the flags arrive.
  const isOn = useFeatureToggle(APPSFLYER_DEEPLINK_FEATURE_FLAG) && linkingEnabled;
  const wasInBackground = useRef(false);
  useAppStateChange(() => {
    wasInBackground.current = true;
  });
  const onLink = useEffectEvent((result: UnifiedDeepLink) =>
    receiveAttributionLink(result, { listener, routingHandler, wasInBackground: wasInBackground.current }),
  );

  useEffect(() => {
    if (!isOn) return;
    const stop = onDeepLink((result) => onLink(result));
    initAppsFlyerSDK();
    return stop;
  }, [isOn]);
}

/**
 * Listens to app links, attribution links and push clicks. The container's own linking stays off: in the browser
 * it would write route parameters, the session among them, into the address, and it opens a link's parameters unchecked.
 */
export function IncomingLinks({ linkingEnabled }: { linkingEnabled: boolean }) {
  const { routingHandler } = useRoutingHandler();
  const onPushClick = useEffectEvent((opened: OpenedNotification) =>
    receivePushClick(opened, routingHandler),
  );

  useEffect(() => (linkingEnabled ? subscribe(listener) : undefined), [linkingEnabled]);
  useEffect(() => onNotificationClick((opened) => onPushClick(opened)), []);
  useAttributionLinks(routingHandler, linkingEnabled);
  return null;
}
