import { useDispatch } from 'react-redux';
import { openSupportPhoneAction } from '@/features/app/actions';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { StatusEventType, TrackEventType } from '@/tracking/events';
import { activateWelcomeCampingKitAction, setShowWelcomeCampaignBannerAction } from '../../actions';
import { ActivateWelcomeCampaignResponseType } from '../../loyaltyEnums';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';

/** What every code form does, reported under the screen that shows it. */
export function useCodeActivation(sourceEvent: string, pageName?: string) {
  const dispatch = useDispatch();
  const tovakCard = useDefaultCardNumber();
  const Events = AnalyticsEvents.CampaignAndEngagement;
  const source = { sourceEvent, ...(pageName && { pageName }) };
  const click = { eventType: TrackEventType.CLICK, tovakCard, ...source };

  return {
    triggerInitialCall() {
      dispatch(setShowWelcomeCampaignBannerAction(ActivateWelcomeCampaignResponseType.ACTIVATE));
    },
    handleActivateButtonPress(code: string) {
      dispatch(
        trackSDKEventAction(Events.REWARDS_CENTER_ACTIVATE, { ...click, status: StatusEventType.ACTIVATE }),
      );
      dispatch(activateWelcomeCampingKitAction({ code, ...source }));
    },
    onHelpPress() {
      dispatch(trackSDKEventAction(Events.REWARDS_CENTER_HELP, click));
      dispatch(openSupportPhoneAction());
    },
  };
}

export type CodeActions = ReturnType<typeof useCodeActivation>;
