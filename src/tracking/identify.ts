import { call, select } from 'typed-redux-saga';
import { SHOPPING_VOROVIRAR_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getHomePageHandle } from '@/configuration/pageHandles';
import { getTrackableRemoteConfigs } from '@/configuration/remoteConfig';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { device } from '@/platform/device';
import type { identifyAnalyticsUserAction, identifySegmentAnalyticsAction } from './actions';
import { allowAppToTrackIDFA, getFakeDeviceIDForTrackingPurpose } from './deviceIdentity';
import { enabledAnalytics } from './enabledAnalytics';
import { ALL_MASKS } from './masking';
import { segmentClient } from './segmentClient';
import { selectHasFirstConsent } from './selectors';

function identifyUser(identity: string, hasConsent: boolean) {
  const variants = getTrackableRemoteConfigs().flatMap(Object.entries);
  void segmentClient.identify(identity, {
    ...ALL_MASKS,
    consentMarketingSalesDevelopment: hasConsent,
    ...Object.fromEntries(variants),
  });
  crashReports.setUserId(identity);
}

/**
 * Identifies the user to analytics. Uses the customer's id with their consent, else the device's id if tracking is permitted,
 * else a random id.
 */
export function* identifyAnalyticsUserSaga({ payload }: ReturnType<typeof identifyAnalyticsUserAction>) {
  if (!enabledAnalytics()) return;
  // Checks the permission before it reads the consent, because the customer may change the consent during the check.
  const isPermitted = yield* call(allowAppToTrackIDFA);
  const hasConsent = yield* select(selectHasFirstConsent);
  const knownId = hasConsent ? payload.customerId : isPermitted && device.getUniqueId();
  const identity = String(knownId || getFakeDeviceIDForTrackingPurpose());
  identifyUser(identity, hasConsent);
  analytics.setFirebaseUserId(identity);
}

function segmentIdentifyUser(customerId: string | undefined) {
  void segmentClient.identify(customerId ?? segmentClient.userInfo.get().userId, {
    isVorovIrarEnabled: getFeatureToggle(SHOPPING_VOROVIRAR_ENABLED),
    homepagePersonalisation: getHomePageHandle(),
  });
  if (!customerId) return;
  crashReports.setUserId(customerId);
  analytics.setFirebaseUserId(customerId);
}

export function identifySegmentAnalyticsSaga({ payload }: ReturnType<typeof identifySegmentAnalyticsAction>) {
  if (enabledAnalytics()) segmentIdentifyUser(payload ? String(payload) : undefined);
}
