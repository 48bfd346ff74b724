import { useEffect } from 'react';
import { APP_ENABLE_SEGMENT_USERID } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { getTrackableRemoteConfigs } from '@/configuration/remoteConfig';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAccountCustomerId, selectAccountUserEmail } from '@/features/account/selectors';
import { errorMonitoring } from '@/platform/errorMonitoring';
import { identifyAnalyticsUserAction, identifySegmentAnalyticsAction } from './actions';
import { segmentClient } from './segmentClient';
import { selectCustomProperties, selectHasFirstConsent } from './selectors';

/**
 * Identifies the customer to analytics and crash reports, and again when the customer, the consent or the A/B variants change.
 */
export function useIdentifyAnalyticsUser() {
  const byIdOnly = useFeatureToggle(APP_ENABLE_SEGMENT_USERID);
  const customerId = useAppSelector(selectAccountCustomerId);
  const hasConsent = useAppSelector(selectHasFirstConsent);
  const consentingId = hasConsent ? customerId : undefined;
  const email = useAppSelector(selectAccountUserEmail);
  const variants = useAppSelector(() => JSON.stringify(getTrackableRemoteConfigs()));

  useDispatchWhen(byIdOnly, () => identifySegmentAnalyticsAction(customerId), [customerId]);
  useDispatchWhen(!byIdOnly, () => identifyAnalyticsUserAction({ customerId }), [consentingId, variants]);
  useEffect(() => errorMonitoring.setUser(hasConsent && email ? { email } : null), [hasConsent, email]);
}

export function useSegmentUpdate() {
  const properties = useAppSelector(selectCustomProperties);
  useEffect(() => {
    segmentClient.updateCustomProperties(properties);
  }, [properties]);
}
