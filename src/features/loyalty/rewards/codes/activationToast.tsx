/*
 * Builds the message for an activated code and hands it to `showFlashMessage`. The plain form
 * shows the news as its text. The inviting form moves the news into the icon slot and uses the
 * text for the invitation to see the reward. A press does the same in both: it records a click and
 * then opens the promotions. Nothing here depends on a mounted component, because the dispatcher
 * is passed in and navigation goes through the shared reference.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { Platform, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ToastSuccessIcon } from '@/icons';
import { translator } from '@/localisation/translator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';

const TOAST_MS = 5000;

/**
 * Carries a title next to the icon because the inviting message has its own text slot already
 * taken.
 */
export const LoyaltyRedeemFlashIcon = ({ toastTitle = '' }: { toastTitle?: string }) => (
  <View style={styles.iconRow}>
    <ToastSuccessIcon />
    <Text style={styles.iconTitle}>{toastTitle}</Text>
  </View>
);

type Toast = {
  tovakCard: string;
  /**
   * Goes into the click event and has no effect on what is shown.
   */
  pageName?: string;
  /** Says "See reward" beside the news. */
  invites: boolean;
  /**
   * Passed on unchanged. The code field uses it to empty itself and reset the stored result.
   */
  onHide?: () => void;
};

/** A press opens the basket's promotions. */
export function showActivationToast(dispatch: Dispatch, { tovakCard, pageName, invites, onHide }: Toast) {
  const received = translator.t('loyalty.qorPointPromotions.redeemInput.success');
  const Events = AnalyticsEvents.CampaignAndEngagement;

  function onPress() {
    dispatch(
      trackSDKEventAction(Events.SEE_MORE_PROMOTIONS_SUGGESTION, {
        sourceEvent: Events.BASKET_ACTIVATE_SUCCESS_NOTIFICATION,
        pageName,
        eventType: TrackEventType.CLICK,
        tovakCard,
      }),
    );
    navigate(Routes.Loyalty, { screen: Routes.BasketQorPointsPromotions });
  }

  // The spread must stay last, since its `message` replaces the one above. When `invites` is
  // false, the spread adds nothing.
  showFlashMessage({
    type: 'success',
    icon: 'success',
    duration: TOAST_MS,
    message: received,
    onPress,
    onHide,
    ...(invites && {
      message: translator.t('loyalty.qorPointPromotions.redeemInput.see'),
      style: [sharedStyles.flashMessage, styles.toast],
      titleStyle: styles.invitation,
      renderFlashMessageIcon: () => <LoyaltyRedeemFlashIcon toastTitle={received} />,
    }),
  });
}

/** For a code that the basket's web page has activated. */
export const showEcodeActivationSuccessToast = (dispatch: Dispatch, tovakCard = '') =>
  showActivationToast(dispatch, { tovakCard, pageName: Routes.Basket, invites: true });

/**
 * The icon row takes 65% of the width, so a long title wraps and leaves room for the invitation on
 * the right.
 */
const styles = StyleSheet.create({
  toast: {
    justifyContent: 'space-between',
    backgroundColor: colors.tds_global_color_green_20,
    ...(Platform.OS === 'android' && { top: spaces.tds_global_space_32 }),
  },
  invitation: {
    ...fonts.style.tds_ui_font_body_semi,
    color: colors.tds_global_color_green_30,
    textAlign: 'right',
    lineHeight: 23,
  },
  iconRow: { width: '65%', flexDirection: 'row', alignItems: 'center' },
  iconTitle: { ...fonts.style.tds_ui_font_body_semi, flexShrink: 1, marginLeft: spaces.tds_global_space_12 },
});
