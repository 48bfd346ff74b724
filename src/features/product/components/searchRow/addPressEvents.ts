import { SHOPPING_ON_DEMAND_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import type { RootState } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { wherePresent, whereSet } from '@/features/basket/hooks/quantityEvents';
import { getTimeDuration, searchContextOf } from '@/features/search/analyticsHelpers';
import { SearchEngine } from '@/features/search/constants';
import {
  getNumberResultFoundSelector,
  getStartLoadingTime,
  selectSearchValue,
} from '@/features/search/selectors';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TriggerTypeValue } from '@/tracking/events';
import { productAnalytics } from '@/tracking/productAnalytics';
import { getCurrentPageName } from '../../productUtils/pageNames';
import { sourceEventOf } from '../cards/buyIntentEvent';
import type { ProductCardProps } from '../cards/types';

/**
 * Returns the analytics events for adding a product from the search suggestions. The first event reports the search, because
 * the customer adds the product without submitting the search.
 */
export function addPressEvents(row: ProductCardProps, state: RootState) {
  const { product, index, analytic = {} } = row;
  const { recommendationScore, normalisedRecommendationScore, alreadyPurchased, boostedScore } = product;
  const startTime = getStartLoadingTime(state);
  const shared = {
    pageName: getCurrentPageName(analytic.currentPage) ?? '',
    sourceEvent: sourceEventOf(row),
    query: selectSearchValue(state) ?? '',
    ...searchContextOf(analytic.currentPage).properties,
    loadingTime: startTime ? getTimeDuration(startTime) : null,
    shopId: undefined,
  };

  return [
    trackSDKEventAction(AnalyticsEvents.Search.SEARCH_PERFORM, {
      ...shared,
      engine: SearchEngine.typesense,
      triggerType: TriggerTypeValue.DirectClick,
      numberResultFound: getNumberResultFoundSelector(state),
      boostedScore,
      ...(getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress: selectIsExpressMode(state) }),
    }),
    trackSDKEventAction(AnalyticsEvents.Search.BUY_INTENT, {
      ...shared,
      ...wherePresent({
        recommendationScore,
        normalisedRecommendationScore,
        hasAlreadyPurchased: alreadyPurchased,
        boostedScore,
      }),
      ...whereSet({ getPersonalizedRecommendationsFromDb: analytic.getPersonalizedRecommendationsFromDb }),
      indexClicked: index,
      ...productAnalytics(product),
    }),
  ];
}
