import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';

export const selectOrdersList = (state: RootState) => state.order.tabs.lists.all?.orders;
export const selectAllOrdersListLoading = (state: RootState) => state.order.tabs.lists.all?.loading;
export const selectFirstEmptyOrderList = (state: RootState) => state.order.firstEmptyOrderList;

export const selectRecentOrdersList = createSelector(
  [selectOrdersList, (_: RootState, count: number) => count],
  (orders, count) => orders?.slice(0, count) ?? [],
);

export const selectOrderDetails = (state: RootState) => state.order.currentV2;
export const selectDetailsRequest = (state: RootState) => state.order.detailsRequest;
export const selectPayNow = (state: RootState) => state.order.payNow;
