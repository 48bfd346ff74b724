import { useDispatch } from 'react-redux';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import { useDefaultCardNumber } from '../useDefaultCardNumber';

type EventName = Extract<keyof typeof AnalyticsEvents.CampaignAndEngagement, `REWARDS_CENTER_${string}`>;

/** Returns a function that sends an analytics event for a press in the reward center. */
export function useRewardClick() {
  const dispatch = useDispatch();
  const tovakCard = useDefaultCardNumber();
  return (name: EventName, properties: object) =>
    dispatch(
      trackSDKEventAction(AnalyticsEvents.CampaignAndEngagement[name], {
        eventType: TrackEventType.CLICK,
        sourceEvent: Routes.LoyaltyRewardCenter,
        tovakCard,
        ...properties,
      }),
    );
}
