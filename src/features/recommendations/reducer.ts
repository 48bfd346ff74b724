import { combineReducers, createReducer } from '@reduxjs/toolkit';
import * as actions from './actions';
import type { Recommendation } from './types';

export const emptyRecommendation: Recommendation = {
  products: [],
  recommendationType: '',
  algorithm: '',
  totalCount: 0,
  actualCount: 0,
  personalised: false,
};

// Despite their names, the `loading…` marks say that a list has arrived with at least one product.
const noHome = { homeRecommendation: emptyRecommendation, loadingHomeRecommendation: false };
const noTopPicks = { topPicksRecommendation: emptyRecommendation, loadingTopPicksRecommendation: false };
const noFreshFood = { freshFoodRecommendation: emptyRecommendation, loadingFreshFoodRecommendation: false };
const noBasket = { basketRecommendations: emptyRecommendation };

const data = createReducer({ ...noHome, ...noTopPicks, ...noFreshFood, ...noBasket }, (builder) =>
  builder
    .addCase(actions.clearHomeRecommendationAction, (state) => ({ ...state, ...noHome }))
    .addCase(actions.clearTopPicksRecommendationAction, (state) => ({ ...state, ...noTopPicks }))
    .addCase(actions.clearFreshFoodRecommendationAction, (state) => ({ ...state, ...noFreshFood }))
    .addCase(actions.clearBasketRecommendationAction, (state) => ({ ...state, ...noBasket, ...noTopPicks })),
);

export const recommendationsReducer = combineReducers({ data });

/** Nothing loads fresh-product lists, so the slice is empty. */
export const freshReducer = createReducer({}, () => {});

export const carouselReducer = createReducer({} as { categorySlug?: string }, (builder) =>
  builder.addCase(actions.setProductFilterBySlug, (state, { payload }) => {
    state.categorySlug = payload.categorySlug;
  }),
);
