import type { RootState } from '@/core/storeHooks';

export const getBasketRecommendationSelector = (state: RootState) =>
  state.recommendations.data.basketRecommendations;
export const getHomeRecommendationSelector = (state: RootState) =>
  state.recommendations.data.homeRecommendation;
export const getTopPicksRecommendationSelector = (state: RootState) =>
  state.recommendations.data.topPicksRecommendation;
