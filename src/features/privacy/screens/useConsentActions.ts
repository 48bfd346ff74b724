import { useDispatch } from 'react-redux';
import type { PageAnalytic } from '@/tracking/types';
import { setUserAgreementsAction, togglePrivacyAction, trackConsentUpdateEventAction } from '../actions';
import { type ConsentFlow, PrivacySettingsLocation } from '../types';

/** The actions of both consent screens. Their analytics events contain the `location` from which the customer came. */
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
