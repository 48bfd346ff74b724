import type { RootState } from '@/core/storeHooks';
import { PAGE_NAME } from '@/features/search/constants';
import type { TextKey } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import { SOURCE_EVENTS } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import {
  getBasketRecommendationSelector,
  getFreshFoodRecommendationSelector,
  getHomeRecommendationSelector,
  getTopPicksRecommendationSelector,
} from '../selectors';
import { defaultRecommendation, type Recommendation, RecommendationDetailType as Type } from '../types';

type Kind = {
  select: (state: RootState) => Recommendation;
  /** The default title, if the caller passes no title. */
  title?: TextKey;
  sourceEvent: string;
  pageName: string;
  /** Tells the product page from which carousel it was opened. */
  pageType: string;
  /** The screen that "See all" opens. Without a `listRoute`, there is no "See all" button. */
  listRoute?: typeof Routes.RecommendationForYou | typeof Routes.RecommendationDetails;
};

export const CAROUSEL_KINDS = {
  [Type.HOME]: {
    select: getHomeRecommendationSelector,
    title: 'recommendations.label.personalizedListTitle',
    sourceEvent: SOURCE_EVENTS.HOME_PAGE_RECOMMENDED_FOR_YOU,
    pageName: PAGE_NAME.HOME_PAGE,
    pageType: ModulePageType.RecommendationHomePage,
    listRoute: Routes.RecommendationForYou,
  },
  [Type.TOPPICKS]: {
    select: getTopPicksRecommendationSelector,
    title: 'recommendations.label.topPicksForYou',
    sourceEvent: SOURCE_EVENTS.HOME_PAGE_TOP_PICKS_RECOMMENDATIONS,
    pageName: PAGE_NAME.HOME_PAGE,
    pageType: ModulePageType.TopPicksHomePage,
    listRoute: Routes.RecommendationForYou,
  },
  [Type.FRESHFOOD]: {
    select: getFreshFoodRecommendationSelector,
    title: 'recommendations.label.freshFood',
    sourceEvent: SOURCE_EVENTS.FRESH_FOOD_RECOMMENDATIONS_CAROUSEL,
    pageName: PAGE_NAME.FLEXIPAGE,
    pageType: ModulePageType.RecommendationFreshFood,
    listRoute: Routes.RecommendationForYou,
  },
  [Type.BASKET_RECOMMENDATION]: {
    select: getBasketRecommendationSelector,
    title: 'product.label.mightAlsoLike',
    sourceEvent: SOURCE_EVENTS.BASKET_RECOMMENDATION_V2,
    pageName: PAGE_NAME.BASKET,
    pageType: ModulePageType.RecommendationBasketPage,
    listRoute: Routes.RecommendationDetails,
  },
  [Type.SEARCHSTARTTOPPICKS]: {
    select: getTopPicksRecommendationSelector,
    title: 'recommendations.label.topPicksForYou',
    sourceEvent: SOURCE_EVENTS.SEARCH_START_TOP_PICKS_RECOMMENDATIONS,
    pageName: PAGE_NAME.SEARCH,
    pageType: ModulePageType.SearchStartTopPicksPage,
  },
  [Type.ADSCAROUSEL]: {
    select: () => defaultRecommendation,
    sourceEvent: SOURCE_EVENTS.ADS_CAROUSEL,
    pageName: PAGE_NAME.SEARCH,
    pageType: ModulePageType.SearchPage,
  },
} satisfies Partial<Record<Type, Kind>>;

export type CarouselKind = keyof typeof CAROUSEL_KINDS;

export const kindOf = (type: CarouselKind): Kind => CAROUSEL_KINDS[type];
