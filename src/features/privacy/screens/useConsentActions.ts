import { useDispatch } from 'react-redux';
import type { PageAnalytic } from '@/tracking/types';
import { setUserAgreementsAction, togglePrivacyAction, trackConsentUpdateEventAction } from '../actions';
import { type ConsentFlow, PrivacySettingsLocation } from '../types';

/** What both consent screens do, reported under the place from which the visit began. */
export function useConsentActions(flow: ConsentFlow | undefined, pageAnalytic?: PageAnalytic) {
  const dispatch = useDispatch();
  const given = pageAnalytic?.otherParams?.location;
  const location = typeof given === 'string' ? given : undefined;

  return {
    location,
    toggle: (id: string) => dispatch(togglePrivacyAction(id)),
    save: () => dispatch(setUserAgreementsAction({ flow, location, revertsOnFailure: true })),
    reportChange: () =>
      dispatch(
        trackConsentUpdateEventAction({ location: location || PrivacySettingsLocation.SETTINGS, flow }),
      ),
  };
}
