import { createReducer } from '@reduxjs/toolkit';
import { REHYDRATE } from 'redux-persist';
import { ownValue } from '@/core/ownValue';
import * as actions from '../actions';
import type { ComplexPromotion, ComplexPromotionEntry } from '../types';

type ComplexPromotionState = {
  /** The key is the id with which the promotions were requested: the product's `tovakId` or its SKU. */
  kx9Promotions: Record<string, ComplexPromotionEntry>;
  showModal: boolean;
  selectPromotion: ComplexPromotion[];
  /** A promotion shows its number of remaining days if that number is lower than `minimumDate`. */
  minimumDate?: number;
};

const initialState: ComplexPromotionState = {
  kx9Promotions: {},
  showModal: false,
  selectPromotion: [],
  minimumDate: 7,
};

export const complexPromotion = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setComplexPromotionLoadingAction, ({ kx9Promotions }, { payload: ids }) => {
      // Promotions that are already loaded stay visible while they load again.
      for (const id of ids) kx9Promotions[id] ??= { promoAdvice: [], loading: true };
    })
    .addCase(actions.setComplexPromotionAction, (state, { payload }) => {
      state.kx9Promotions = { ...state.kx9Promotions, ...payload };
    })
    .addCase(actions.removeComplexPromotionLoadingAction, ({ kx9Promotions }, { payload: ids }) => {
      for (const id of ids) {
        const entry = ownValue(kx9Promotions, id);
        if (entry) entry.loading = false;
      }
    })
    .addCase(actions.showComplexPromotionModalAction, (state, { payload }) => {
      state.showModal = true;
      state.selectPromotion = payload.kx9Promotions;
      state.minimumDate = payload.minimumDate;
    })
    .addCase(actions.hideComplexPromotionModalAction, (state) => {
      state.showModal = false;
      state.selectPromotion = [];
    })
    .addCase(REHYDRATE, (state) => {
      state.kx9Promotions = {};
    }),
);
