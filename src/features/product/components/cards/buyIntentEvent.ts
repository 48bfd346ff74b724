import { getProductIdWithoutPrefix } from '@/core/productIds';
import { type Place, pageNameOf, wherePresent, whereSet } from '@/features/basket/hooks/quantityEvents';
import { getMegalandingAnalyticsPayload } from '@/features/loyalty/promotions/getMegalandingAnalyticsPayload';
import { searchContextOf } from '@/features/search/analyticsHelpers';
import { SEARCH_CONVERT_SOURCE_EVENT } from '@/features/search/constants';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { productAnalytics } from '@/tracking/productAnalytics';
import { getPLPPagename } from '../../productUtils/pageNames';
import type { ProductCardProps } from './types';

export const sourceEventOf = ({ analytic, sourceEvent }: ProductCardProps) =>
  analytic?.sourceEvent || sourceEvent || SEARCH_CONVERT_SOURCE_EVENT.SEARCH;

export function buyIntentEvent(card: ProductCardProps, { route, routes = [] }: Omit<Place, 'analytic'>) {
  const { product, index, analytic = {}, carouselIndex, parentItemID } = card;
  const { currentPage, getPersonalizedRecommendationsFromDb, pageSlug, algorithm } = analytic;
  const { recommendationScore, normalisedRecommendationScore, alreadyPurchased, boostedScore } = product;
  const source = sourceEventOf(card);
  const { searchValue, properties } = searchContextOf(currentPage);
  const isHome = currentPage === Routes.Shopping || currentPage === Routes.HomePage;

  return trackSDKEventAction(AnalyticsEvents.Search.BUY_INTENT, {
    sourceEvent: route?.name === Routes.FlexiPage ? SOURCE_EVENTS.FLEXIPAGE_CAROUSEL : source,
    query: source === SEARCH_CONVERT_SOURCE_EVENT.SEARCH ? searchValue : '',
    pageName: getPLPPagename(pageNameOf({ route, analytic }, source), searchValue),
    ...properties,
    shopId: undefined,
    ...whereSet({
      carouselIndex,
      carouselName: analytic.carouselName || card.carouselName,
      getPersonalizedRecommendationsFromDb,
      parentPdpItemId: getProductIdWithoutPrefix(parentItemID),
      pageSlug,
      algorithm,
    }),
    ...wherePresent({
      recommendationScore,
      normalisedRecommendationScore,
      hasAlreadyPurchased: alreadyPurchased,
      boostedScore,
    }),
    indexClicked: index,
    ...productAnalytics(product),
    ...(isHome && { positionOnPage: carouselIndex }),
    ...(route && getMegalandingAnalyticsPayload(route, routes)),
  });
}
