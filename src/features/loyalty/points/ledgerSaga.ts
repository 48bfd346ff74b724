import { call, put, select } from 'typed-redux-saga';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { GET_LEDGER_POINTS_LISTV2 } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import type { RootState } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { bangkokClock, formatDate } from '@/localisation/dates';
import * as actions from '../actions';
import { errorsOf } from '../answers';
import { DESC, LEDGER_FILTER_NAME } from '../constants';
import { selectLedger } from '../selectors';
import type { LedgerMonth } from '../types';
import { getLedgerList, getLedgerListV2 } from './api';
import { filterLedgerList, lastTwelveMonths, mergeMonths, sortIntoMonths } from './ledgerMonths';

const PAGE_SIZE = 30;
const { ALL, EARNED, USED } = LEDGER_FILTER_NAME;

const lists = {
  [ALL]: {
    setHistory: actions.setLoyaltyPointsAllHistoryAction,
    setPage: actions.setLoyaltyAllHistoryPageAction,
    setLoadingMore: actions.setLoyaltyAllHistoryLoadingMoreAction,
  },
  [EARNED]: {
    setHistory: actions.setLoyaltyPointsCreditHistoryAction,
    setPage: actions.setLoyaltyCreditHistoryPageAction,
    setLoadingMore: actions.setLoyaltyCreditHistoryLoadingMoreAction,
  },
  [USED]: {
    setHistory: actions.setLoyaltyPointsDebitHistoryAction,
    setPage: actions.setLoyaltyDebitHistoryPageAction,
    setLoadingMore: actions.setLoyaltyDebitHistoryLoadingMoreAction,
  },
};

async function loadPage(token: string, page: number, type: LEDGER_FILTER_NAME) {
  const month = bangkokClock().format('MM');
  const { ledgerPointList } = await getLedgerListV2(
    token,
    month,
    DESC,
    page,
    PAGE_SIZE,
    type === ALL ? '' : type,
  );
  return { months: sortIntoMonths(ledgerPointList ?? []), isLimitReached: !ledgerPointList?.length };
}

/** Loads the months one by one. Leaves out a month that the service refuses, and throws if it refuses all of them. */
function* loadMonthByMonth(token: string) {
  const months: LedgerMonth[] = [];
  let refusal: unknown;
  for (const month of lastTwelveMonths()) {
    try {
      const {
        startDate = '',
        endDate = '',
        ledgerPointList,
      } = yield* call(getLedgerList, token, month.format('MM'), DESC);
      months.push({ startDate, endDate, ledgerPointList: ledgerPointList ?? [] });
    } catch (failure) {
      if (errorsOf(failure).length === 0) throw failure;
      refusal = failure;
    }
  }
  if (months.length === 0) throw refusal;
  return { months, isLimitReached: false };
}

/**
 * Loads a page of the points history. Loading a page for one filter also changes the lists of the other filters, so load page 1
 * again when the filter changes.
 */
export function* getLoyaltyPointsHistorySaga({
  payload,
}: ReturnType<typeof actions.getLoyaltyPointsHistoryAction>) {
  const { type = ALL } = payload ?? {};
  const page = getFeatureToggle(GET_LEDGER_POINTS_LISTV2) ? (payload?.page ?? 0) : 0;
  const { page: pageBefore } = yield* select(selectLedger, type);
  try {
    const token = yield* select(selectAccountAccessToken);
    if (!token) return;
    const lastUpdated = formatDate(dateFormats.loyaltyLedgerlastUpdatedDate)();
    if (page) {
      yield* put(lists[type].setPage(page));
      yield* put(lists[type].setLoadingMore(true));
    }
    if (page <= 1) yield* put(actions.setLoyaltyHistoryLoadingAction(true));

    const { months, isLimitReached } = page
      ? yield* call(loadPage, token, page, type)
      : yield* loadMonthByMonth(token);
    const { creditPoints, debitPoints } = filterLedgerList(months);
    const fresh = { [ALL]: months, [EARNED]: creditPoints, [USED]: debitPoints };
    for (const filter of [ALL, EARNED, USED]) {
      const held = yield* select((state: RootState) => selectLedger(state, filter).ledgerList);
      const ledgerList = page > 1 ? mergeMonths(held, fresh[filter]) : fresh[filter];
      yield* put(lists[filter].setHistory({ ledgerList, lastUpdated, isLimitReached }));
    }
  } catch (failure) {
    if (page > 1) yield* put(lists[type].setPage(pageBefore));
    throw failure;
  } finally {
    yield* put(actions.setLoyaltyHistoryLoadingAction(false));
    for (const filter of [USED, EARNED, ALL]) yield* put(lists[filter].setLoadingMore(false));
  }
}
