import { createReducer } from '@reduxjs/toolkit';
import { REHYDRATE } from 'redux-persist';
import { ownValue } from '@/core/ownValue';
import * as actions from '../actions';
import type { ComplexPromotion, ComplexPromotionEntry } from '../types';

type ComplexPromotionState = {
  /** By the id under which a product was asked for: its `tovakId` or its SKU. */
  kx9Promotions: Record<string, ComplexPromotionEntry>;
  showModal: boolean;
  selectPromotion: ComplexPromotion[];
  /** A promotion that ends within fewer days shows how many are left. */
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
      // Promotions that are known stay on show while they are asked for again.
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
