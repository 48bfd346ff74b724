import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import { LUCKY_DRAW_PAGES } from '../loyaltyAnalyticsConstants';

/** A click on the page of all draws, unless the properties say otherwise. */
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
