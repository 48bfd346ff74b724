import { useEffect } from 'react';
import { APP_ENABLE_SEGMENT_USERID } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { getTrackableRemoteConfigs } from '@/configuration/remoteConfig';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAccountCustomerId, selectAccountData } from '@/features/account/selectors';
import { identifyAnalyticsUserAction, identifySegmentAnalyticsAction } from './actions';
import { segmentClient } from './segmentClient';
import { selectCustomProperties } from './selectors';

export function useIdentifyAnalyticsUser() {
  const byIdOnly = useFeatureToggle(APP_ENABLE_SEGMENT_USERID);
  const customerId = useAppSelector(selectAccountCustomerId);
  const account = useAppSelector(selectAccountData);
  const variants = useAppSelector(() => JSON.stringify(getTrackableRemoteConfigs()));
  useDispatchWhen(byIdOnly, () => identifySegmentAnalyticsAction(customerId), [customerId]);
  useDispatchWhen(!byIdOnly, () => identifyAnalyticsUserAction(account), [JSON.stringify(account), variants]);
}

export function useSegmentUpdate() {
  const properties = useAppSelector(selectCustomProperties);
  useEffect(() => {
    segmentClient.updateCustomProperties(properties);
  }, [properties]);
}
