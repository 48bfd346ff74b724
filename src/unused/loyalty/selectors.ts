// Unused. Instead, `features/loyalty/selectors` returns the loading states of the points, their history and the pages.
import type { RootState } from '@/core/storeHooks';
import { accessTokenSelector } from '@/features/account/selectors';
import { appLoadingSelector } from '@/features/app/selectors';

export const selectLoyaltyDataLoading = (state: RootState) => state.loyalty.data.loading;
export const selectLoyaltyMegaLandingStructureData = (state: RootState) => state.loyalty.pageStructure.data;

export const selectLoyaltyMegaLandingStructureLoading = (state: RootState) =>
  state.loyalty.pageStructure.loading;

const ledgerLoading = (view: 'creditLedgerList' | 'debitLedgerList') => (state: RootState) =>
  state.loyalty[view].loading || appLoadingSelector(state) || !accessTokenSelector(state);

export const selectCreditLedgerHistoryLoading = ledgerLoading('creditLedgerList');
export const selectDebitLedgerHistoryLoading = ledgerLoading('debitLedgerList');
