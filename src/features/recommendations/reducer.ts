import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import * as actions from './actions';
import { defaultRecommendation } from './types';

/** The state before the lists have loaded. The `has…` fields become true when a list has loaded with at least one product. */
const noHome = { homeRecommendation: defaultRecommendation, hasHomeRecommendation: false };
const noTopPicks = {
  topPicksRecommendation: defaultRecommendation,
  hasTopPicks: false,
};
const noFreshFood = {
  freshFoodRecommendation: defaultRecommendation,
  hasFreshFood: false,
};
const noBasket = { basketRecommendations: defaultRecommendation };

const nothing = { ...noHome, ...noTopPicks, ...noFreshFood, ...noBasket };

const data = createReducer(nothing, (builder) =>
  builder
    .addCase(actions.setHomeRecommendationListAction, assign('homeRecommendation'))
    .addCase(actions.setHasHomeRecommendationAction, assign('hasHomeRecommendation'))
    .addCase(actions.setTopPicksRecommendationListAction, assign('topPicksRecommendation'))
    .addCase(actions.setHasTopPicksAction, assign('hasTopPicks'))
    .addCase(actions.setFreshFoodRecommendationListAction, assign('freshFoodRecommendation'))
    .addCase(actions.setHasFreshFoodAction, assign('hasFreshFood'))
    .addCase(actions.setBasketRecommendationListAction, assign('basketRecommendations'))
    .addCase(actions.clearTopPicksRecommendationAction, (state) => ({ ...state, ...noTopPicks }))
    .addCase(actions.clearBasketRecommendationAction, (state) => ({ ...state, ...noBasket, ...noTopPicks }))
    .addCase(clearAccountDataAction, () => nothing),
);

export const recommendationsReducer = combineReducers({ data });

/** Always empty, because no feature uses the `fresh` state. */
export const freshReducer = createReducer({}, () => {});
