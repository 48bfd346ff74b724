import type { RootState } from '@/core/storeHooks';

export const getBasketRecommendationSelector = (state: RootState) =>
  state.recommendations.data.basketRecommendations;
export const getHomeRecommendationSelector = (state: RootState) =>
  state.recommendations.data.homeRecommendation;
export const getTopPicksRecommendationSelector = (state: RootState) =>
  state.recommendations.data.topPicksRecommendation;
export const getFreshFoodRecommendationSelector = (state: RootState) =>
  state.recommendations.data.freshFoodRecommendation;

export const selectHasHomeRecommendation = (state: RootState) =>
  state.recommendations.data.hasHomeRecommendation;
export const selectHasTopPicks = (state: RootState) => state.recommendations.data.hasTopPicks;
export const selectHasFreshFood = (state: RootState) => state.recommendations.data.hasFreshFood;
