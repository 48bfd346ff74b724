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

/** Returns handlers for the messages that account pages send after a sign-in or after a member id was created. */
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
    // Don't send the session id to the analytics service: anyone who has this id can act as the customer.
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
