import { translator } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import { SOURCE_EVENTS } from './events';
import { ModulePageType } from './pages';
import type { PageAnalytic } from './types';

type Origin = { carouselName?: string } & Pick<PageAnalytic, 'currentPage' | 'prevLastPage' | 'sourceEvent'>;

const TITLED_CAROUSELS = [
  ['product.label.otherSimilarProduct', SOURCE_EVENTS.PDP_CATEGORY_RECOMMENDATIONS_CAROUSEL],
  ['product.label.customersWhoBoughtThisAlsoBought', SOURCE_EVENTS.PDP_BOUGHT_TOGETHER_CAROUSEL],
  ['recommendations.label.freshFood', SOURCE_EVENTS.FRESH_FOOD_RECOMMENDATIONS_CAROUSEL],
] as const;

function sourceByTitle(title: string | undefined) {
  if (!title) return undefined;
  const brandPrefix = translator.t('product.label.similarProductFromSameBrand');
  if (brandPrefix && title.startsWith(brandPrefix)) return SOURCE_EVENTS.PDP_BRAND_RECOMMENDATIONS_CAROUSEL;
  return TITLED_CAROUSELS.find(([key]) => title === translator.t(key))?.[1];
}

function sourceByPage({ currentPage, prevLastPage, sourceEvent }: Origin) {
  const fromDetails = prevLastPage === Routes.RecommendationDetails;
  const handedOn = (source: string): [boolean, string] => [fromDetails && sourceEvent === source, source];
  const firstThatHolds: [boolean, string][] = [
    [currentPage === ModulePageType.RecommendationBasketPage, SOURCE_EVENTS.BASKET_RECOMMENDATION_V2],
    [currentPage === ModulePageType.SearchPage, SOURCE_EVENTS.ADS_CAROUSEL],
    handedOn(SOURCE_EVENTS.PDP_BOUGHT_TOGETHER_CAROUSEL),
    [
      currentPage === ModulePageType.SearchStartTopPicksPage,
      SOURCE_EVENTS.SEARCH_START_TOP_PICKS_RECOMMENDATIONS,
    ],
    [currentPage === ModulePageType.TopPicksHomePage, SOURCE_EVENTS.HOME_PAGE_TOP_PICKS_RECOMMENDATIONS],
    handedOn(SOURCE_EVENTS.PDP_BRAND_RECOMMENDATIONS_CAROUSEL),
    handedOn(SOURCE_EVENTS.PDP_CATEGORY_RECOMMENDATIONS_CAROUSEL),
    [fromDetails, SOURCE_EVENTS.BASKET_RECOMMENDATION_V2],
    [prevLastPage === Routes.RecommendationForYou, SOURCE_EVENTS.HOME_PAGE_RECOMMENDED_FOR_YOU],
  ];
  return firstThatHolds.find(([holds]) => holds)?.[1];
}

/** Returns the recommendation carousel that led the customer to a product page, or "" if none matches. */
export function getRecommendationCarouselSourceEvent(origin: Origin): string {
  if (origin.currentPage === ModulePageType.RecommendationHomePage)
    return SOURCE_EVENTS.HOME_PAGE_RECOMMENDED_FOR_YOU;
  return sourceByTitle(origin.carouselName) ?? sourceByPage(origin) ?? '';
}
