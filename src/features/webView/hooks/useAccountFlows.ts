import { useDispatch } from 'react-redux';
import { NEW_AUTH_DEBUG_MODE_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { outcomeOf, succeeds } from '@/core/outcomes';
import { useAppSelector } from '@/core/storeHooks';
import { authorizeAction, getSessionAction } from '@/features/auth/actions';
import { resetLocationToDefault } from '@/features/location/actions';
import { syncMembershipCardsAction } from '@/features/membership/actions';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackAppsFlyerEvents } from '../helpers';
import { type PageMessage, textOf } from '../messages';

/** What both web views do when an account page reports a session or a member id. */
export function useAccountFlows(shouldWebViewClose: boolean | undefined, onCloseV2: () => void) {
  const dispatch = useDispatch();
  const isLocationAutoSelected = useAppSelector((state) => state.multiStore.isLocationAutoSelected);

  function closeIfAllowed() {
    if (shouldWebViewClose) onCloseV2();
  }

  async function loadSession({ type, data }: PageMessage, afterwards?: () => void) {
    const sessionId = textOf(data.sessionId);
    const customerId = textOf(data.customerId) || undefined;
    if (!sessionId || !(customerId || getFeatureToggle(NEW_AUTH_DEBUG_MODE_ENABLED))) return;

    if (!(await succeeds(getSessionAction({ customerId, refresh: false, sessionId })))) return;
    // Without the session id: whoever holds that can act as the customer.
    trackAppsFlyerEvents(type, {});
    afterwards?.();
    dispatch(authorizeAction());
    if (isLocationAutoSelected) dispatch(resetLocationToDefault());
  }

  async function syncCards() {
    await outcomeOf(syncMembershipCardsAction());
    navigate(Routes.HomePage);
    closeIfAllowed();
  }

  return {
    closeIfAllowed,
    takeSession: (message: PageMessage) => loadSession(message),
    takeSessionAndClose: (message: PageMessage) => loadSession(message, closeIfAllowed),
    syncCards,
  };
}
