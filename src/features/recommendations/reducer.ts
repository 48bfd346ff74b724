import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import * as actions from './actions';
import { defaultRecommendation } from './types';

/** `hasHomeRecommendation` and `hasTopPicks` are true if the list has loaded with at least one product. */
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

/** Always empty, because nothing loads lists of fresh products. */
export const freshReducer = createReducer({}, () => {});
