import { storeFacade } from '@/core/storeFacade';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { getCurrentRouteName } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import type { EventProperties } from '@/tracking/types';

// Call the functions of this file only in event handlers, because they read the Redux store and the current route.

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

/**
 * Tracks a press on a button of the basket's promotions. Reads the page name from the current route, because some of these
 * buttons are in sheets outside all screens.
 */
export const trackBasketClick = (name: string, properties?: EventProperties) =>
  trackClick(name, {
    sourceEvent: Routes.BasketQorPointsPromotions,
    pageName: basketPageName(getCurrentRouteName()),
    ...properties,
  });
