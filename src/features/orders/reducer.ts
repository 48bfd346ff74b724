import { createReducer, isAnyOf, original, type UnknownAction } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import { withUnchanged } from '@/core/withUnchanged';
import * as actions from './actions';
import type { OrderState } from './types';

const initialState: OrderState = {
  tabs: { lists: {}, totalAmounts: [] },
  changes: 0,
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

const endsRequest = isAnyOf(
  actions.setOrderCancellationLoadingAction,
  actions.setSubmitOrderFeedbackLoadingAction,
);
const changesAnOrder = (action: UnknownAction) =>
  (endsRequest(action) && action.payload.cancelled) || actions.verifyPayNowAction.match(action);

export const orderReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setOrderListAction, ({ tabs }, { payload: { data, status, page: givenPage } }) => {
      const page = givenPage || 1;
      const held = original(tabs.lists)?.[status];
      const earlier = page === 1 ? [] : (held?.orders ?? []);
      tabs.lists[status] = {
        ...held,
        orders: [...earlier, ...withUnchanged(data.orders ?? [], held?.orders, (order) => order.orderNumber)],
        pageInfo: { ...data.pageInfo, page },
      };
      tabs.totalAmounts = data.totalAmounts ?? [];
    })
    .addCase(actions.setOrderListLoadingAction, ({ tabs }, { payload: { loading, status, failed } }) => {
      tabs.lists[status] = { ...tabs.lists[status], loading, failed };
    })
    .addCase(actions.clearOrdersAction, () => initialState)
    .addCase(actions.setFirstEmptyOrderListFlag, assign('firstEmptyOrderList'))
    .addCase(actions.getOrderDetailsV2Action, assign('detailsRequest'))
    .addCase(actions.setOrderDetailsV2Action, assign('currentV2'))
    .addCase(actions.setOrderCancellationLoadingAction, assign('cancellation'))
    .addCase(actions.setOrderCancellationErrorAction, assign('cancellationError'))
    .addCase(actions.setSubmitOrderFeedbackLoadingAction, assign('submitFeedback'))
    .addCase(actions.setSubmitOrderFeedbackErrorAction, assign('submitFeedbackError'))
    .addCase(actions.setPayNowLoadingAction, assign('payNow'))
    .addCase(actions.setPayNowLoadingErrorAction, assign('payNowError'))
    .addCase(actions.setPayNowAction, assign('payNowUrl'))
    .addCase(actions.setOrderHistoryMigrationMessageFlag, assign('showOrderHistoryMigrationMessage'))
    .addMatcher(changesAnOrder, (state) => {
      state.changes += 1;
    }),
);

/** No request outlives the app's run. */
export function reviveOrders({ tabs }: Partial<OrderState>): Partial<OrderState> {
  const lists = Object.entries(tabs?.lists ?? {}).map(([status, list]) => [
    status,
    { ...list, loading: false, failed: undefined },
  ]);
  return { tabs: { totalAmounts: tabs?.totalAmounts ?? [], lists: Object.fromEntries(lists) } };
}
