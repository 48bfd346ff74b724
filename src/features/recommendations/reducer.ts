import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import * as actions from './actions';
import { defaultRecommendation } from './types';

// Despite their names, the `loading…` marks say that a list has arrived with at least one product.
const noHome = { homeRecommendation: defaultRecommendation, loadingHomeRecommendation: false };
const noTopPicks = {
  topPicksRecommendation: defaultRecommendation,
  loadingTopPicksRecommendation: false,
};
const noFreshFood = {
  freshFoodRecommendation: defaultRecommendation,
  loadingFreshFoodRecommendation: false,
};
const noBasket = { basketRecommendations: defaultRecommendation };

const data = createReducer({ ...noHome, ...noTopPicks, ...noFreshFood, ...noBasket }, (builder) =>
  builder
    .addCase(actions.setHomeRecommendationListAction, assign('homeRecommendation'))
    .addCase(actions.setHomeRecommendationsLoadingAction, assign('loadingHomeRecommendation'))
    .addCase(actions.setTopPicksRecommendationListAction, assign('topPicksRecommendation'))
    .addCase(actions.setTopPicksRecommendationsLoadingAction, assign('loadingTopPicksRecommendation'))
    .addCase(actions.setFreshFoodRecommendationListAction, assign('freshFoodRecommendation'))
    .addCase(actions.setFreshFoodRecommendationsLoadingAction, assign('loadingFreshFoodRecommendation'))
    .addCase(actions.setBasketRecommendationListAction, assign('basketRecommendations'))
    .addCase(actions.clearHomeRecommendationAction, (state) => ({ ...state, ...noHome }))
    .addCase(actions.clearTopPicksRecommendationAction, (state) => ({ ...state, ...noTopPicks }))
    .addCase(actions.clearFreshFoodRecommendationAction, (state) => ({ ...state, ...noFreshFood }))
    .addCase(actions.clearBasketRecommendationAction, (state) => ({ ...state, ...noBasket, ...noTopPicks })),
);

export const recommendationsReducer = combineReducers({ data });

/** Nothing loads fresh-product lists, so the slice is empty. */
export const freshReducer = createReducer({}, () => {});
