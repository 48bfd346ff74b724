import { storeFacade } from '@/core/storeFacade';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { getCurrentRouteName } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import type { EventProperties } from '@/tracking/types';

// For handlers: they read the store and the route at the tap.

export const Events = AnalyticsEvents.CampaignAndEngagement;

export function currentCardNumber() {
  const state = storeFacade.getState();
  return (state && selectDefaultTovakMemberCard(state)?.cardNumber) ?? '';
}

export function trackClick(name: string, properties: EventProperties) {
  const common = { eventType: TrackEventType.CLICK, tovakCard: currentCardNumber() };
  storeFacade.dispatch(trackSDKEventAction(name, { ...common, ...properties }));
}

export const basketPageName = (routeName?: string) =>
  routeName === Routes.BasketMain ? Routes.Basket : Routes.BasketQorPointsPromotions;

/** The route in front names the page, since the sheets beside the tabs belong to no screen. */
export const trackBasketClick = (name: string, properties?: EventProperties) =>
  trackClick(name, {
    sourceEvent: Routes.BasketQorPointsPromotions,
    pageName: basketPageName(getCurrentRouteName()),
    ...properties,
  });
