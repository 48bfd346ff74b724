import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import { LUCKY_DRAW_PAGES } from '../loyaltyAnalyticsConstants';

/** Creates an analytics event. By default, the event is a click on the page that lists all lucky draws. */
export const luckyDrawEvent = (
  name: keyof typeof AnalyticsEvents.LuckyDraw,
  properties: { tovakCard: string; [other: string]: unknown },
) =>
  trackSDKEventAction(AnalyticsEvents.LuckyDraw[name], {
    sourceEvent: Routes.Loyalty,
    eventType: TrackEventType.CLICK,
    page: LUCKY_DRAW_PAGES.LuckyDraw,
    ...properties,
  });
