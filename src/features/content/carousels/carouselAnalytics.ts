import { useState } from 'react';
import { CarouselSize } from '@/clients/library/pageStructure/contracts';
import { FRESH_FOOD_FLEXIPAGE_HANDLE } from '@/configuration/flags/valueKeys';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import type { CardProduct } from '@/features/product/components/cards/types';
import { PAGE_NAME } from '@/features/search/constants';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { productAnalytics } from '@/tracking/productAnalytics';
import {
  expressField,
  track,
  useAskFocus,
  useFlexiPageName,
  useTrackScroll,
} from '../hooks/contentAnalytics';
import { useTabViewFields } from '../tabView/TabViewContext';
import { CAROUSEL_STATE_FIXED, CAROUSEL_STATE_FLOATING } from './constants';
import { createImpressionTracker } from './impressionTracker';

const PAGE_POSITION_SOURCES: readonly unknown[] = [
  SOURCE_EVENTS.DASHBOARD_CAROUSEL,
  SOURCE_EVENTS.HOME_PAGE_RECOMMENDED_FOR_YOU,
];
const RECOMMENDATION_SOURCES: readonly unknown[] = [
  SOURCE_EVENTS.HOME_PAGE_RECOMMENDED_FOR_YOU,
  SOURCE_EVENTS.PDP_BOUGHT_TOGETHER_CAROUSEL,
  SOURCE_EVENTS.HOME_PAGE_TOP_PICKS_RECOMMENDATIONS,
  SOURCE_EVENTS.SEARCH_START_TOP_PICKS_RECOMMENDATIONS,
  SOURCE_EVENTS.BASKET_RECOMMENDATION_V2,
  SOURCE_EVENTS.FRESH_FOOD_RECOMMENDATIONS_CAROUSEL,
];

/** The analytics data of a carousel. Each event uses only the fields that it needs. */
export type CarouselFacts = {
  sourceEvent: string;
  carouselName?: string | null;
  carouselIndex?: number;
  pageName?: string;
  hasImageHeader?: boolean;
  renderSize?: CarouselSize;
  algorithm?: string;
  getPersonalizedRecommendationsFromDb?: boolean;
  personalised?: boolean;
  parentPdpItemId?: string;
  query?: string;
  fixed?: boolean;
  boostedScore?: number;
  /** The carousel's index in the page before the service re-ranked the carousels. */
  position?: number;
};

function useCommonFields() {
  const tabViewFields = useTabViewFields();
  return ({ sourceEvent, carouselIndex, hasImageHeader, ...facts }: CarouselFacts) => ({
    sourceEvent,
    carouselName: facts.carouselName ?? '',
    pageName: facts.pageName ?? '',
    ...(PAGE_POSITION_SOURCES.includes(sourceEvent)
      ? { positionOnPage: carouselIndex, hasImageHeader }
      : { carouselIndex }),
    ...tabViewFields,
    renderSize: facts.renderSize ?? CarouselSize.Normal,
    ...expressField(),
  });
}

const algorithmFields = (facts: CarouselFacts) => ({
  algorithm: facts.algorithm || undefined,
  getPersonalizedRecommendationsFromDb: facts.getPersonalizedRecommendationsFromDb || undefined,
});

const parentField = ({ parentPdpItemId: id }: CarouselFacts) => ({
  parentPdpItemId: id ? getProductIdWithoutPrefix(id) : undefined,
});

/** The scores that a recommendation or search service gave to a product. */
export const rankingOf = (product: CardProduct & { similarityScore?: number; vectorDistance?: number }) => ({
  recommendationScore: product.recommendationScore,
  normalisedRecommendationScore: product.normalisedRecommendationScore,
  alreadyPurchased: product.alreadyPurchased,
  similarityScore: product.similarityScore,
  vectorDistance: product.vectorDistance,
});

function productRecord(product: CardProduct) {
  const { alreadyPurchased, ...scores } = rankingOf(product);
  const optional = { ...scores, hasAlreadyPurchased: alreadyPurchased, isSponsored: product.isSponsored };
  const present = Object.entries(optional).filter(([, value]) => value !== undefined);
  return { ...productAnalytics(product), ...Object.fromEntries(present) };
}

export function useCarouselScrollAnalytics() {
  const commonFields = useCommonFields();
  const trackScroll = useTrackScroll();
  return {
    trackOnCarouselScrollStart: (facts: CarouselFacts) =>
      trackScroll(AnalyticsEvents.Shopping.CAROUSEL_SCROLL, {
        ...commonFields(facts),
        ...algorithmFields(facts),
        ...parentField(facts),
        query: facts.query,
      }),
  };
}

export function useCarouselListViewAllAnalytics() {
  const commonFields = useCommonFields();
  return {
    trackOnPressCarouselListViewAll: (facts: CarouselFacts & { triggerType?: string }) =>
      track(AnalyticsEvents.Shopping.CAROUSEL_LIST_VIEW_ALL_CLICK, {
        ...commonFields(facts),
        triggerType: facts.triggerType || undefined,
      }),
  };
}

export function useCarouselAnalytics() {
  return { ...useCarouselScrollAnalytics(), ...useCarouselListViewAllAnalytics() };
}

function placeOf({ sourceEvent, pageName }: CarouselFacts, flexiPageName?: string) {
  if (flexiPageName === undefined) {
    const isBasket = sourceEvent === SOURCE_EVENTS.BASKET_RECOMMENDATION_V2;
    return { pageName: (isBasket ? PAGE_NAME.BASKET : pageName) || undefined };
  }
  const isFreshFood = pageName === FRESH_FOOD_FLEXIPAGE_HANDLE;
  return {
    sourceEvent: isFreshFood
      ? SOURCE_EVENTS.FRESH_FOOD_RECOMMENDATIONS_CAROUSEL
      : SOURCE_EVENTS.FLEXIPAGE_CAROUSEL,
    pageName: flexiPageName || undefined,
  };
}

const stateOf = (fixed?: boolean | null) => {
  if (typeof fixed !== 'boolean') return undefined;
  return fixed ? CAROUSEL_STATE_FIXED : CAROUSEL_STATE_FLOATING;
};

/** Returns functions that track when the customer sees the carousel. The functions stay the same on every render. */
export function useCarouselImpressionAnalytics(input: CarouselFacts & { products: readonly CardProduct[] }) {
  const commonFields = useCommonFields();
  const flexiPageName = useFlexiPageName();
  const isFocused = useAskFocus();
  const isRecommendation = RECOMMENDATION_SOURCES.includes(input.sourceEvent);

  const send = () =>
    track(AnalyticsEvents.Shopping.CAROUSEL_IMPRESSION, {
      ...commonFields(input),
      ...placeOf(input, flexiPageName),
      query: input.query ?? '',
      products: input.products.map(productRecord),
      ...(isRecommendation && algorithmFields(input)),
      isCarouselPersonalised: input.personalised,
      carouselState: stateOf(input.fixed),
      carouselBoosting: input.boostedScore ?? undefined,
      originalPosition: input.position ?? undefined,
      ...parentField(input),
    });

  const takeSnapshot = useSteadyCallback(() => ({ send, isFocused, isRecommendation }));
  const [tracker] = useState(() => createImpressionTracker(takeSnapshot));
  return tracker;
}
