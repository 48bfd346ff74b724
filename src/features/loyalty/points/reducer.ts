import { type ActionCreatorWithPayload, createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import * as actions from '../actions';
import type { LedgerHistory, LedgerView } from '../types';

const emptyLedger: LedgerView = {
  ledgerList: [],
  lastUpdated: '',
  isLimitReached: false,
  loading: false,
  loadingMore: false,
  page: 1,
};

const ledgerView = (
  setHistory: ActionCreatorWithPayload<LedgerHistory>,
  setPage: ActionCreatorWithPayload<number>,
  setLoadingMore: ActionCreatorWithPayload<boolean>,
) =>
  createReducer(emptyLedger, (builder) =>
    builder
      .addCase(setHistory, (state, { payload }) => ({ ...state, ...payload }))
      .addCase(setPage, assign('page'))
      .addCase(setLoadingMore, assign('loadingMore'))
      .addCase(actions.setLoyaltyHistoryLoadingAction, assign('loading')),
  );

export const allLedgerList = ledgerView(
  actions.setLoyaltyPointsAllHistoryAction,
  actions.setLoyaltyAllHistoryPageAction,
  actions.setLoyaltyAllHistoryLoadingMoreAction,
);

export const creditLedgerList = ledgerView(
  actions.setLoyaltyPointsCreditHistoryAction,
  actions.setLoyaltyCreditHistoryPageAction,
  actions.setLoyaltyCreditHistoryLoadingMoreAction,
);

export const debitLedgerList = ledgerView(
  actions.setLoyaltyPointsDebitHistoryAction,
  actions.setLoyaltyDebitHistoryPageAction,
  actions.setLoyaltyDebitHistoryLoadingMoreAction,
);
