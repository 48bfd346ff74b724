/*
 * Shows one consent with its full text and a switch, and asks for confirmation after the customer
 * switches it off. `PrivacyItem` picks the consent, `useConsentSwitch` holds the behaviour and
 * `Consent` draws it. With `toggleWithRequest`, switching on is saved at once, while a withdrawal
 * is saved when the warning is confirmed or the screen is left. Without it, the change stays in
 * the store and is only reported.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { WARNING_MODAL_ICON_SIZE } from '@/configuration/constants/layout';
import { useDebounce } from '@/core/useDebounce';
import { Text } from '@/design/atoms/Text';
import { Modal } from '@/design/components/Modal';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { WarningIcon } from '@/icons';
import { popScreen } from '@/navigation/popScreen';
import type { Routes } from '@/navigation/routes';
import type { AppNavigation, ScreenProps } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SourceEvents } from '@/tracking/events';
import { PrivacyFooter } from '../components/PrivacyFooter';
import { extractConsentValue, getConsentIndex, getConsentOption } from '../consents';
import { SWITCHER_DEBOUNCE_DELAY } from '../constants';
import { useConsents } from '../hooks/useConsents';
import { type ConsentOption, PrivacyConsentConfirmSelection, type PrivacyItemParams } from '../types';
import { useConsentActions } from './useConsentActions';

/**
 * Ordered by the position of the consent, counted from 1: position 2 takes the second text. A
 * position outside the list takes the first.
 */
const WARNINGS = [
  'privacy.consent1WarningDescription',
  'privacy.consent2WarningDescription',
  'privacy.consent3WarningDescription',
] as const;

export function PrivacyItem({ navigation, route }: ScreenProps<typeof Routes.PrivacyItem>) {
  const { privacy: opened, ...params } = route.params ?? {};
  const { consents } = useConsents(params.flow);
  // Stands after the hook, so every render calls the same hooks.
  if (!opened) return null;
  // Uses the answer that the consent had when the screen was opened, but the texts in the current language.
  const { label, description } = consents.find(({ id }) => id === opened.id) ?? opened;
  return <Consent {...params} privacy={{ ...opened, label, description }} navigation={navigation} />;
}

/**
 * `privacy` is required here because `PrivacyItem` has already handled a missing one.
 */
type Props = PrivacyItemParams & { privacy: ConsentOption; navigation: AppNavigation };

function useConsentSwitch({ privacy, toggleWithRequest, pageAnalytic, navigation, ...visit }: Props) {
  const dispatch = useDispatch();
  // Uses the returned flow instead of the one in the route, because the feature flag may have
  // turned it into undefined.
  const { flow, consents } = useConsents(visit.flow);
  const isGiven = extractConsentValue(consents, privacy.id);
  const { location, toggle, save, reportChange } = useConsentActions(flow, pageAnalytic);
  const [isWarning, setWarning] = useState(false);
  const [warnSoon, cancelWarning] = useDebounce({
    delay_ms: SWITCHER_DEBOUNCE_DELAY,
    fn: () => setWarning(true),
  });
  // True from the moment a consent is switched off until the customer decides, so it also covers
  // the delay before the warning opens. A ref lets the unmount read the latest value without a
  // render.
  const awaitsAnswer = useRef(false);

  // Saves the withdrawal if the customer leaves the screen before answering the warning that opens when a consent is switched
  // off.
  const onUnmount = useEffectEvent(() => {
    if (awaitsAnswer.current && toggleWithRequest) save();
  });
  useEffect(() => () => void onUnmount(), []);

  // Ends the warning in any phase: it cancels one that is still waiting and closes one that is
  // open.
  function dropWarning() {
    awaitsAnswer.current = false;
    cancelWarning();
    setWarning(false);
  }

  // `isGiven` comes from the last render, so it holds the answer before this toggle throughout the
  // function. True means that the consent is now off: the warning is scheduled and nothing is
  // saved. False means that it is now on and can be saved directly.
  function onToggle() {
    toggle(privacy.id);
    // Must precede the next line, because it resets `awaitsAnswer`. It also stops the warning when
    // the customer switches back on quickly.
    dropWarning();
    awaitsAnswer.current = isGiven;
    if (isGiven) warnSoon();
    if (!toggleWithRequest) reportChange();
    else if (!isGiven) save();
  }

  // Tracks the choice together with `privacy`, which carries the answer from the opening of the
  // screen, and then closes the screen.
  function leave(selection: string) {
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Onboarding.PDPA_CONSENT_CONFIRM, {
        location,
        ...getConsentOption(privacy),
        selection,
        sourceEvent: SourceEvents.AccountPageMenu,
      }),
    );
    popScreen(navigation);
  }

  function onKeep() {
    // Switches the consent on again. The check prevents a second call from switching it off. No
    // save is needed, because the withdrawal was not sent while the warning was open.
    if (!isGiven) toggle(privacy.id);
    reportChange();
    dropWarning();
  }

  function onDecline() {
    // Clears `awaitsAnswer` before the screen closes. Otherwise the unmount would save the same
    // withdrawal a second time.
    dropWarning();
    leave(PrivacyConsentConfirmSelection.DECLINE);
    if (toggleWithRequest) save();
    else reportChange();
  }

  // Leaves `awaitsAnswer` as it is, so pressing the button before the warning opens still saves
  // the withdrawal on unmount.
  const onDone = () => leave(PrivacyConsentConfirmSelection.DONE);
  const position = getConsentIndex(consents, privacy);
  return { position, isGiven, isWarning, onToggle, onKeep, onDecline, onDone };
}

function Consent(props: Props) {
  // The same parameter decides the layout: above a tab bar, the screen adds no bottom inset of its
  // own.
  const { privacy, toggleWithRequest: isAboveTabBar } = props;
  const { t } = useTranslation();
  const { position, isGiven, isWarning, onToggle, onKeep, onDecline, onDone } = useConsentSwitch(props);

  return (
    <SafeAreaView
      testID="screen_PrivacyItem"
      edges={isAboveTabBar ? [] : ['bottom']}
      style={sharedStyles.flex1}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={fonts.style.tds_ui_font_heading_h3_semi}>
          {privacy.label}
        </Text>
        <Text style={styles.description}>{privacy.description}</Text>
      </ScrollView>
      <PrivacyFooter
        switcherLabel={t('privacy.agreementLabel', { privacyName: privacy.label })}
        isChecked={isGiven}
        onToggle={onToggle}
        onDone={onDone}
      />
      <Modal
        visible={isWarning}
        icon={<WarningIcon color={colors.tds_global_color_black} size={WARNING_MODAL_ICON_SIZE} />}
        title={t('privacy.consentWarningTitle')}
        description={t(WARNINGS[position - 1] ?? WARNINGS[0])}
        descriptionStyle={styles.warning}
        cancelButtonTitle={t('privacy.warningPopupCancelTitle')}
        confirmButtonTitle={t('privacy.warningPopupConfrimTitle')}
        onCancel={onKeep}
        onConfirm={onDecline}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.tds_global_space_12, padding: spaces.tds_global_space_16 },
  warning: { marginTop: spaces.tds_global_space_8 },
  description: {
    ...fonts.style.tds_ui_font_body_regular,
    lineHeight: 26,
    color: colors.tds_global_color_grey_50,
  },
});
