import { createReducer } from '@reduxjs/toolkit';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import * as actions from './actions';
import type { CheckoutState } from './types';

const initialState: CheckoutState = { loading: false };

export const checkoutReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setCheckoutAction, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(actions.setCheckoutLoadingAction, assign('loading'))
    .addCase(actions.resetCheckoutAction, ({ countedId }) => ({ ...initialState, countedId }))
    // A stored page is reopened after a sign-in, so it must not outlive its customer.
    .addCase(clearAccountDataAction, () => initialState),
);
