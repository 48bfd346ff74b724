import { createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import * as actions from './actions';
import type { OrderState } from './types';

const initialState: OrderState = {
  tabs: { lists: {}, totalAmounts: [] },
  showOrderHistoryMigrationMessage: false,
  cancellation: { loading: false, cancelled: false },
  cancellationError: {},
  submitFeedback: { loading: false, cancelled: false },
  submitFeedbackError: {},
  firstEmptyOrderList: false,
  payNow: {
    loading: false,
    paid: false,
    success: false,
    checkout_id: '',
    miraklOrderNumber: '',
    displayId: '',
  },
  payNowError: { error: false },
  payNowUrl: {},
};

export const orderReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setOrderListAction, ({ tabs }, { payload: { data, status, page: givenPage } }) => {
      const page = givenPage || 1;
      const held = tabs.lists[status];
      const earlier = page === 1 ? [] : (held?.orders ?? []);
      tabs.lists[status] = {
        ...held,
        orders: [...earlier, ...(data.orders ?? [])],
        pageInfo: { ...data.pageInfo, page },
      };
      tabs.totalAmounts = data.totalAmounts ?? [];
    })
    .addCase(actions.setOrderListLoadingAction, ({ tabs }, { payload: { loading, status } }) => {
      tabs.lists[status] = { ...tabs.lists[status], loading };
    })
    .addCase(actions.clearOrdersAction, () => initialState)
    .addCase(actions.setFirstEmptyOrderListFlag, assign('firstEmptyOrderList'))
    .addCase(actions.setOrderDetailsV2Action, assign('currentV2'))
    .addCase(actions.setOrderCancellationLoadingAction, assign('cancellation'))
    .addCase(actions.setOrderCancellationErrorAction, assign('cancellationError'))
    .addCase(actions.setSubmitOrderFeedbackLoadingAction, assign('submitFeedback'))
    .addCase(actions.setSubmitOrderFeedbackErrorAction, assign('submitFeedbackError'))
    .addCase(actions.setPayNowLoadingAction, assign('payNow'))
    .addCase(actions.setPayNowLoadingErrorAction, assign('payNowError'))
    .addCase(actions.setPayNowAction, assign('payNowUrl'))
    .addCase(actions.setOrderHistoryMigrationMessageFlag, assign('showOrderHistoryMigrationMessage')),
);
