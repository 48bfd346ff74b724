import { PAGE_NAME, SEARCH_CONVERT_SOURCE_EVENT } from '@/features/search/constants';
import { Routes } from '@/navigation/routes';
import { AnalyticsEvents } from '@/tracking/catalogue';

type Route = { name: string; params?: object };
type EntryPoint = { refName?: string; pageName?: string; sourceEvent?: string };

/** Returns analytics properties if the customer came through the loyalty landing page, and an empty object otherwise. */
export function getMegalandingAnalyticsPayload(
  { name, params }: Route,
  routes: readonly Route[],
): EntryPoint {
  if (!routes.some((route) => route.name === Routes.LoyaltyMegaLanding)) return {};
  const events = AnalyticsEvents.CampaignAndEngagement;
  const sourceEvent = SEARCH_CONVERT_SOURCE_EVENT.LOYALTY;

  if (name === Routes.LoyaltyMegaLanding || name === Routes.CarouselListPage)
    return {
      refName: events.MEGA_LANDING_PAGE_ITEM_CAROUSEL_ENTRY,
      pageName: PAGE_NAME.CAROUSEL_LIST,
      sourceEvent,
    };
  const refName = events.MEGA_LANDING_PAGE_BRAND_PROMOTION_ITEM_ENTRY;
  const isBrandPromotion = params && 'brandPromotion' in params && params.brandPromotion;
  return isBrandPromotion ? { refName, pageName: PAGE_NAME.COLLECTION, sourceEvent } : { refName };
}

/** Returns analytics properties if a list of search results belongs to a loyalty promotion. */
export function getLoyaltyPLPAnalytics(route?: Route): EntryPoint | undefined {
  if (route?.name === Routes.PromotionPLP) return { refName: SEARCH_CONVERT_SOURCE_EVENT.LOYALTY };
  if (!(route?.params && 'brandPromotion' in route.params && route.params.brandPromotion)) return undefined;
  return {
    pageName: PAGE_NAME.COLLECTION,
    sourceEvent: SEARCH_CONVERT_SOURCE_EVENT.LOYALTY,
    refName: AnalyticsEvents.CampaignAndEngagement.MEGA_LANDING_PAGE_BRAND_PROMOTION_ITEM_ENTRY,
  };
}
