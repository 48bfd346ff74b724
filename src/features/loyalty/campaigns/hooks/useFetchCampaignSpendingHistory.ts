import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { getCampaignSpendingHistoryAction } from '../../actions';
import { selectCampaignSpendingHistory } from '../../selectors';
import type { SpendingHistoryRequest } from '../../types';

/** Loads the first page of a month's purchases whenever the request changes, and further pages on demand. */
export function useFetchCampaignSpendingHistory({
  campaignName,
  month,
  year,
}: Omit<SpendingHistoryRequest, 'page'>) {
  const dispatch = useDispatch();
  const {
    getCampaignSpendingHistory: history,
    page,
    loading,
    loadingMore,
  } = useAppSelector(selectCampaignSpendingHistory);
  const [failedPage, setFailedPage] = useState<number>();

  function ask(asked: number) {
    setFailedPage(undefined);
    return getCampaignSpendingHistoryAction({
      campaignName,
      month,
      year,
      page: String(asked),
      onFailed: () => setFailedPage(asked),
    });
  }
  useDispatchWhen(true, () => ask(1), [campaignName, month, year]);

  // The store holds whichever month was loaded last, and a blank record before the first.
  const isLoading = loading || (!history.campaignName && !failedPage);
  const isKnown = !isLoading && failedPage !== 1;
  const purchases = isKnown ? history.campaignTransactionDetails : [];

  return {
    amount: isKnown ? Number(history.amount) : undefined,
    purchases,
    isLoading,
    isLoadingMore: loadingMore,
    hasFailed: failedPage !== undefined,
    loadMore: () =>
      isKnown &&
      !failedPage &&
      !loadingMore &&
      purchases.length < history.totalRecords &&
      dispatch(ask(Number(page) + 1)),
    retry: () => dispatch(ask(failedPage ?? 1)),
  };
}
