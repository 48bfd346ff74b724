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
 * Opens a link that has one of the app's prefixes. If the app has no screen for a page of the web shop, the page opens in the
 * web view.
 */
async function listener(url: string) {
  // Adds a prefix in the browser, where the link is only a path.
  const link = url.startsWith('/') ? withAppPrefix(url) : url;
  const path = withoutPrefix(link);
  if (!path) return;
  await waitForStartUp();
  await closeModals();
  const page = isOfWebShop(link) && linkedPage({ directUrl: link });
  if (!getNavigateUsingInAppPath()?.(path) && page)
    openOutsideExpress(() => openLinked(Routes.WebView, page));
}

/**
 * Calls `follow` for each link. Also selects a delivery location for visitors who have none. If a link launched the app, later
 * links select no location.
 */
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
  // Reads the flag with a hook, because the flags usually arrive after this component has mounted.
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
 * Listens to app links, links from advertisements, and clicks on push messages. The navigation container's own linking is off,
 * because it does not check a link's parameters. In the browser, that linking would also write all route parameters into the
 * URL, even the session id.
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
