import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { OVILO_HOME_WEBVIEW_URL } from '@/configuration/configKeys';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { selectSessionId } from '@/features/auth/selectors';
import { selectMultiStoreZipcode } from '@/features/location/selectors';
import { WebViewType } from '@/features/webView/constants';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SourceEvents } from '@/tracking/events';
import { onPressCreateTMID } from '../launchers';
import { selectAccountAccessToken } from '../selectors';
import { partnerSetting } from './requests';
import { useOviloData } from './useOviloData';

const OviloNonMemberModal = lazyPart(async () => (await import('./modals')).OviloNonMemberModal);
const OviloNonThaiIdUserModal = lazyPart(async () => (await import('./modals')).OviloNonThaiIdUserModal);

const sourceEvent = SourceEvents.OviloPage;

/** Opens the partner's lifestyle service, or a pop-up that explains why the customer can't use it. */
export function usePartnerLink(navigation: AppNavigation, tovakCard: string) {
  const dispatch = useDispatch();
  const zipCode = useAppSelector(selectMultiStoreZipcode);
  const sessionId = useAppSelector(selectSessionId);
  const { fetchData, validateUserAccess } = useOviloData(useAppSelector(selectAccountAccessToken));
  const [lacksCard, setLacksCard] = useState(false);
  const [lacksThaiId, setLacksThaiId] = useState(false);

  async function open() {
    dispatch(trackSDKEventAction(AnalyticsEvents.Ovilo.CLICK_OVILO_WIDGET, { sourceEvent, tovakCard }));
    if (validateUserAccess({ navigation, zipCode })) return;
    const tokens = await fetchData(setLacksThaiId, setLacksCard, tovakCard, dispatch);
    if (!tokens) return;
    // The partner expects these values without URL encoding.
    const query = `?token=${tokens.authToken}&cx=${tokens.token.data.encryptPiiData.token}&tmid=${tovakCard}`;
    const directUrl = partnerSetting(OVILO_HOME_WEBVIEW_URL) + query;
    navigation.navigate(Routes.WebView, { type: WebViewType.directUrl, isHeaderHidden: true, directUrl });
    dispatch(trackSDKEventAction(AnalyticsEvents.Ovilo.SEE_OVILO_WEBPAGE, { sourceEvent }));
  }

  function applyForCard() {
    onPressCreateTMID({ navigation, sessionId });
    setLacksCard(false);
  }

  return {
    openPartnerPage: () => open().catch(() => showText('warning', 'screens.partner.failed')),
    partnerPopups: (
      <>
        {lacksCard && (
          <OviloNonMemberModal
            isBottomSheetVisible
            setIsBottomSheetVisible={setLacksCard}
            handlePressForOvilo={applyForCard}
          />
        )}
        {lacksThaiId && <OviloNonThaiIdUserModal isVisible setIsVisible={setLacksThaiId} />}
      </>
    ),
  };
}
