import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { TRUEMONEY_LINK } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { succeeds } from '@/core/outcomes';
import { setPopupAndScreenOrderAction } from '@/features/app/actions';
import { PopupOrScreen } from '@/features/app/types';
import { popScreen } from '@/navigation/popScreen';
import type { AppNavigation } from '@/navigation/types';
import { linking } from '@/platform/linking';
import { trackEventAction } from '@/tracking/actions';
import { FUNDOVA_EVENTS } from '@/tracking/events';
import { dropTicksAction, setConsentUpdatedAlertAction, setUserAgreementsAction } from '../actions';
import type { ConsentFlow } from '../types';

type Visit = {
  navigation: AppNavigation;
  isSettings: boolean;
  /** Set if the screen displays the consents of the pay-later programme. */
  flow?: ConsentFlow;
  location?: string;
  hasConsents: boolean;
};

/** Handles how the customer leaves the consent list: with the button, with the back arrow or in another way. */
export function useConsentVisit({ navigation, isSettings, flow, location, hasConsents }: Visit) {
  const dispatch = useDispatch();
  const [isSaving, setSaving] = useState(false);
  const hasLeft = useRef(false);

  const report = (name: string) => flow && dispatch(trackEventAction({ name, dict: { flow, location } }));

  function end() {
    hasLeft.current = true;
    // Discards unsaved switches, but not in the settings, where a save may still be running.
    if (!isSettings) dispatch(dropTicksAction());
  }

  const onUnmount = useEffectEvent(end);
  useEffect(() => {
    hasLeft.current = false;
    return () => onUnmount();
  }, []);

  function leave() {
    if (hasLeft.current) return;
    end();
    report(FUNDOVA_EVENTS.EXIT_CONSENT);
    popScreen(navigation);
  }

  async function onDone() {
    dispatch(setPopupAndScreenOrderAction(PopupOrScreen.NONE));
    if (!hasConsents) return leave();
    setSaving(true);
    report(FUNDOVA_EVENTS.CLICK_CONSENT);
    const isSaved = await succeeds(setUserAgreementsAction({ flow, location }));
    setSaving(false);
    if (isSaved) dispatch(setConsentUpdatedAlertAction(true));
    leave();
    if (isSaved && flow) linking.openURL(currentEnvConfig[TRUEMONEY_LINK]);
  }

  return { isSaving, onDone, onPressHeaderLeft: leave };
}
