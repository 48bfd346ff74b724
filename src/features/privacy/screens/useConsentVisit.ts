import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { TRUEMONEY_LINK } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setPopupAndScreenOrderAction } from '@/features/app/actions';
import { PopupOrScreen } from '@/features/app/types';
import { popScreen } from '@/navigation/popScreen';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { linking } from '@/platform/linking';
import { trackEventAction } from '@/tracking/actions';
import { FUNDOVA_EVENTS } from '@/tracking/events';
import {
  getUserAgreementsAction,
  setConsentUpdatedAlertAction,
  setPrivacyListAction,
  setUserAgreementsAction,
} from '../actions';
import { ConsentFlow } from '../types';

type Visit = { navigation: AppNavigation; isSettings: boolean; isPayLater: boolean; location?: string };

/** The ways in which a visit to the consent list ends. */
export function useConsentVisit({ navigation, isSettings, isPayLater, location }: Visit) {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const [isSaving, setSaving] = useState(false);
  const isOver = useRef(false);
  const flow = isPayLater ? ConsentFlow.FUNDOVA : undefined;

  const dismissPopup = () => dispatch(setPopupAndScreenOrderAction(PopupOrScreen.NONE));
  const report = (name: string) =>
    isPayLater && dispatch(trackEventAction({ name, dict: { flow, location } }));

  /** The pay-later consents come ticked. Unsaved they must not count as given, even if the load fails. */
  function end(saved: boolean) {
    if (isPayLater && !saved && !isOver.current) {
      dismissPopup();
      dispatch(setPrivacyListAction([]));
      dispatch(getUserAgreementsAction({}));
    }
    isOver.current = true;
  }

  const onUnmount = useEffectEvent(() => end(false));
  useEffect(() => {
    isOver.current = false;
    return () => onUnmount();
  }, []);

  function leave(saved: boolean) {
    if (isOver.current) return;
    report(FUNDOVA_EVENTS.EXIT_CONSENT);
    end(saved);
    const liesOnPage = navigation.getState().index > 0;
    if ((isSettings || liesOnPage) && navigation.canGoBack()) return navigation.goBack();
    navigation.navigate(Routes.More, { screen: Routes.MoreList, params: { withTabBar: true } });
    navigation.navigate(Routes.Shopping);
  }

  function onSet(saved: boolean) {
    setSaving(false);
    if (!isSignedIn) return popScreen(navigation);
    dismissPopup();
    if (saved) dispatch(setConsentUpdatedAlertAction(true));
    leave(saved);
    if (saved && isPayLater) linking.openURL(currentEnvConfig[TRUEMONEY_LINK]);
  }

  function onDone() {
    setSaving(true);
    report(FUNDOVA_EVENTS.CLICK_CONSENT);
    dismissPopup();
    dispatch(setUserAgreementsAction({ flow, location, onSet, revertsOnFailure: !isPayLater }));
  }

  return { isSaving, onDone, onPressHeaderLeft: () => leave(false) };
}
