import { createAction } from '@reduxjs/toolkit';
import type { Recommendation } from './types';

export const getHomeRecommendationV2Action = createAction<{ page: number }>(
  'GET_HOME_RECOMMENDATION_V2_RESULT',
);
export const getTopPicksRecommendationAction = createAction<{ page: number; isExpressMode?: boolean }>(
  'GET_HOME_TOP_PICKS_RECOMMENDATION_RESULT',
);
export const getFreshFoodRecommendationAction = createAction<{ page: number }>(
  'GET_FRESH_FOOD_RECOMMENDATION_RESULT',
);
export const getBasketRecommendationAction = createAction<{ page: number }>(
  'GET_BASKET_RECOMMENDATION_RESULT',
);

export const setHomeRecommendationListAction = createAction<Recommendation>('SET_HOME_RECOMMENDATION_LIST');
export const setTopPicksRecommendationListAction = createAction<Recommendation>(
  'SET_TOP_PICKS_RECOMMENDATION_LIST',
);
export const setFreshFoodRecommendationListAction = createAction<Recommendation>(
  'SET_FRESH_FOOD_RECOMMENDATION_LIST',
);
export const setBasketRecommendationListAction = createAction<Recommendation>(
  'SET_BASKET_RECOMMENDATION_LIST',
);

export const setHasHomeRecommendationAction = createAction<boolean>('SET_HOME_RECOMMENDATIONS_LOADING');
export const setHasTopPicksAction = createAction<boolean>('SET_TOP_PICKS_RECOMMENDATIONS_LOADING');
export const setHasFreshFoodAction = createAction<boolean>('SET_FRESH_FOOD_RECOMMENDATIONS_LOADING');

export const clearTopPicksRecommendationAction = createAction('CLEAR_TOP_PICKS_RECOMMENDATION');
/** Clears the basket's recommendations and the top picks. */
export const clearBasketRecommendationAction = createAction('CLEAR_BASKET_RECOMMENDATION_LIST');

// These actions set values for the carousels of the product page. The reducer of the product page stores the values.
export const setPersonalisedBrandAction = createAction<boolean>('SET_PERSONALISED_BRAND_ACTION');
export const setPersonalisedCategoryAction = createAction<boolean>('SET_PERSONALISED_CATEGORY_ACTION');
export const setPDPRecommendationCountAction = createAction<number>('SET_PDP_RECOMMENDATION_COUNT');
export const setPDPBrandRecommendationCountAction = createAction<number>(
  'SET_PDP_BRAND_RECOMMENDATION_COUNT',
);
export const setPDPCategoryRecommendationCountAction = createAction<number>(
  'SET_PDP_CATEGORY_RECOMMENDATION_COUNT',
);
