import type { Dispatch } from '@reduxjs/toolkit';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { translator } from '@/localisation/translator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';

const TOAST_MS = 5000;

type Toast = {
  tovakCard: string;
  pageName?: string;
  /** Whether the message also says "See reward". */
  invites: boolean;
  onHide?: () => void;
};

/** Shows a message that a code was activated. A press on the message opens the basket's promotions. */
export function showActivationToast(dispatch: Dispatch, { tovakCard, pageName, invites, onHide }: Toast) {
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

  showFlashMessage({
    type: 'success',
    icon: 'success',
    duration: TOAST_MS,
    message: translator.t('loyalty.qorPointPromotions.redeemInput.success'),
    onPress,
    onHide,
    ...(invites && {
      button: { title: translator.t('loyalty.qorPointPromotions.redeemInput.see'), onPress },
    }),
  });
}

/** Shows the message for a code that was activated on the basket's web page. */
export const showEcodeActivationSuccessToast = (dispatch: Dispatch, tovakCard = '') =>
  showActivationToast(dispatch, { tovakCard, pageName: Routes.Basket, invites: true });
