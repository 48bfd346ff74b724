import type { Dispatch } from '@reduxjs/toolkit';
import { showText } from '@/design/flashMessage/outcomeMessages';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SourceEvents } from '@/tracking/events';
import { onPressLoginV2 } from '../launchers';
import { fetchAuthData, fetchEncryptedPIIData } from './requests';

const NO_THAI_ID = 'User with Member Card but Without Thai Citizen ID';
const NO_MEMBER_CARD = 'User does not have Member Card';

type Show = (isVisible: boolean) => void;

async function fetchTokens(accessToken: string) {
  const token = await fetchEncryptedPIIData(accessToken);
  const authToken = (await fetchAuthData()).data?.access_token;
  if (!authToken) throw new Error('Failed to retrieve authentication token.');
  return { token, authToken };
}

export function useOviloData(accessToken: string | null) {
  // Makes the React compiler cache the functions of this hook, so that the category tiles do not render again. Without this
  // directive, the compiler ignores a hook that calls no other hooks.
  'use memo';
  /** Returns the two tokens for the partner's page. If a request fails, shows the reason and returns undefined. */
  async function fetchData(showNoThaiId: Show, showNonMember: Show, tovakCard: string, dispatch: Dispatch) {
    function explain(show: Show, reason: string) {
      show(true);
      const properties = { sourceEvent: SourceEvents.OviloPage, tovakCard, reason };
      dispatch(
        trackSDKEventAction(AnalyticsEvents.Ovilo.CLICK_OVILO_WIDGET_AND_SHOW_ERROR_ALERT, properties),
      );
    }

    if (!accessToken) return undefined;
    return fetchTokens(accessToken).catch((failure?: Error) => {
      if (failure?.message === NO_THAI_ID) explain(showNoThaiId, 'no_citizen_id_on_tmid');
      else if (failure?.message === NO_MEMBER_CARD) explain(showNonMember, 'required_tmid');
      else showText('warning', 'screens.partner.refused');
      return undefined;
    });
  }

  /** If the customer is not signed in, opens the login page and returns true. The caller must then stop. */
  function validateUserAccess({
    navigation,
    zipCode,
  }: {
    navigation: AppNavigation;
    zipCode?: number | null;
  }) {
    if (!accessToken) onPressLoginV2({ navigation, zipcode: zipCode });
    return !accessToken;
  }

  return { fetchData, validateUserAccess };
}
