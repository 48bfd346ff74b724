import { inOneGo, Later } from '@/core/Later';
import { DetectLanguageModalContainer } from '@/features/language/components/DetectLanguageModalContainer';
import { LocationSelector } from '@/features/location/components/LocationSelector';
import { useFetchZipCodeDetails } from '@/features/location/hooks/useFetchZipCodeDetails';
import {
  useInitializeOneSignalForLoginUser,
  useRequestNotification,
  useUpdateLanguageOnOnesignal,
  useUpdateOnesignalDetails,
} from '@/features/notifications/hooks/pushHooks';
import { useHandleInAppMessages } from '@/features/notifications/hooks/useHandleInAppMessages';
import { useConsentUpdatedAlert } from '@/features/privacy/hooks/useConsentUpdatedAlert';
import { useIdentifyAnalyticsUser, useSegmentUpdate } from '@/tracking/identityHooks';
import { useModeOfTab } from './hooks/useModeOfTab';

function Effects() {
  useInitializeOneSignalForLoginUser();
  useUpdateOnesignalDetails();
  useUpdateLanguageOnOnesignal();
  useRequestNotification();
  useHandleInAppMessages();
  useModeOfTab();
  useConsentUpdatedAlert();
  useFetchZipCodeDetails();
  useIdentifyAnalyticsUser();
  useSegmentUpdate();
  return null;
}

/**
 * Effects and sheets that don't belong to a single screen. They are mounted once, next to the navigators, when the tabs are
 * ready.
 */
export const AppWideWork = () => (
  <>
    <Effects />
    <Later wait={inOneGo}>
      <DetectLanguageModalContainer>
        <LocationSelector />
      </DetectLanguageModalContainer>
    </Later>
  </>
);
