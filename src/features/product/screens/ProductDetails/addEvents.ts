/*
 * Works out how the customer reached a product and turns one add-to-basket press into the data
 * that search and tracking need. Both functions take the same context: the page's product, the
 * data the page was opened with, and the page's current analytics. Source event and query are
 * derived once from the Redux state and then go into both actions, so the stored search data and
 * the tracked event agree on them. Nothing is dispatched here; the caller receives plain actions
 * and a plain record.
 */
import { SHOPPING_ON_DEMAND_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { selectIsExpressMode } from '@/features/app/selectors';
import { wherePresent } from '@/features/basket/hooks/quantityEvents';
import { setBasketItemQueryAction } from '@/features/search/actions';
import { appsFlyerMarketingAnalytics } from '@/features/search/analyticsHelpers';
import { PAGE_NAME, SEARCH_CONVERT_SOURCE_EVENT } from '@/features/search/constants';
import {
  getCategoryNameSelector,
  getCategoryTierSourceEventSelector,
  searchValueSelector,
} from '@/features/search/selectors';
import { Routes } from '@/navigation/routes';
import type { RootState } from '@/shell/store/rootReducer';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { getRecommendationCarouselSourceEvent } from '@/tracking/getRecommendationCarouselSourceEvent';
import { ModulePageType } from '@/tracking/pages';
import { productAnalytics } from '@/tracking/productAnalytics';
import type { PageAnalytic } from '@/tracking/types';
import type { ProductContract } from '../../types';
import type { Opening } from './types';

export type AddContext = {
  /** The product of this page, even if the customer adds another product from a carousel. */
  product: ProductContract;
  opening: Opening;
  analytic?: PageAnalytic;
};

const PAGE = PAGE_NAME.PDP;
const { SEARCH } = SEARCH_CONVERT_SOURCE_EVENT;

/**
 * The checks run from the most specific source to the most general, and the first match wins. A
 * recommendation carousel therefore beats a category, and a category beats the data the page was
 * opened with. For example, with a category name in the state and the search text "milk", the
 * result is SEARCH; with the same category and no search text, it is the event of the category
 * tier.
 */
function sourceEventOf(state: RootState, { opening, analytic }: AddContext) {
  const searchValue = searchValueSelector(state);
  if (analytic?.module === ModulePageType.RecommendationList)
    return getRecommendationCarouselSourceEvent(analytic);
  if (getCategoryNameSelector(state)) return searchValue ? SEARCH : getCategoryTierSourceEventSelector(state);
  // Compares with undefined because a boosted score of 0 still means that the product came from
  // search.
  if (opening.boostedScore !== undefined || searchValue) return SEARCH;
  // The source event from the opening counts only while the search text is undefined. If the text
  // is defined but empty, the button event is used instead.
  return (
    (searchValue === undefined && opening.pageAnalytic?.sourceEvent) || SOURCE_EVENTS.PDP_ADD_TO_BASKET_BUTTON
  );
}

/** Returns two actions: one stores how the customer found the product, the other reports that it was added to the basket. */
export function addEvents(state: RootState, context: AddContext) {
  const { product, opening, analytic } = context;
  const {
    boostedScore,
    recommendationScore,
    normalisedRecommendationScore,
    similarityScore,
    vectorDistance,
  } = opening;
  const {
    parentPDPItemID,
    algorithm,
    isDiversifyResult,
    getPersonalizedRecommendationsFromDb,
    carouselName,
    carouselIndex,
    isSponsored,
  } = opening.pageAnalytic ?? {};
  const sourceEvent = sourceEventOf(state, context);
  // A parent product ID takes precedence over any search text. If a boosted score alone led to
  // SEARCH, there is no search text to use and the query ends up as an empty string.
  const query =
    parentPDPItemID || (sourceEvent === SEARCH ? searchValueSelector(state) : analytic?.query) || '';

  // In the tracked event, later spreads overwrite earlier keys of the same name, so their order
  // matters. When the express flag is off, false is spread, which adds no key at all.
  return [
    setBasketItemQueryAction({
      id: getProductIdWithoutPrefix(product.id),
      query,
      sourceEvent,
      boostedScore,
      pagename: PAGE,
      carouselName: analytic?.carouselName,
      ...wherePresent({ algorithm, isDiversifyResult }),
    }),
    trackSDKEventAction(AnalyticsEvents.Basket.ADD_TO_BASKET, {
      sourceEvent: sourceEvent || SOURCE_EVENTS.PDP_ADD_TO_BASKET_BUTTON,
      query,
      pageName: PAGE,
      indexClicked: analytic?.productParams?.indexClicked ?? 0,
      ...wherePresent({
        isDiversifyResult,
        algorithm,
        getPersonalizedRecommendationsFromDb,
        carouselName,
        carouselIndex,
        isSponsored,
      }),
      ...wherePresent({
        recommendationScore,
        normalisedRecommendationScore,
        boostedScore,
        similarityScore,
        vectorDistance,
      }),
      ...wherePresent({ hasAlreadyPurchased: opening.alreadyPurchased, parentPdpItemId: parentPDPItemID }),
      ...productAnalytics(product),
      ...appsFlyerMarketingAnalytics(product),
      ...(getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress: selectIsExpressMode(state) }),
    }),
  ];
}

/**
 * Returns the analytics data for a product that the customer adds to the basket. `carouselPosition` is only set for a product
 * from a carousel.
 */
export function addRecord(
  { opening, analytic }: AddContext,
  product: ProductContract,
  carouselPosition?: number,
): PageAnalytic {
  // The page and product ID come after the spread so that they replace the values in analytic.
  const own = { ...analytic, currentPage: Routes.ProductDetails, currentId: product.id };
  const productParams = {
    product,
    quantity: 1,
    position: carouselPosition ?? analytic?.productParams?.position,
  };
  // Compares with undefined because 0 is a valid carousel position.
  if (carouselPosition === undefined) return { ...own, productParams };
  // For a carousel product, currentId goes back to the product the page was opened for, while
  // productParams holds the product that was added. This works only because own is spread first.
  return {
    ...own,
    currentId: opening.productId,
    module: ModulePageType.RecommendationList,
    prevLastPage: Routes.ProductDetails,
    productParams,
  };
}
