import { withPage } from '@/core/paging';
import { bangkokClock } from '@/localisation/dates';
import { STATUS_CONFIRMED } from '../constants';
import type { LedgerEntry, LedgerMonth } from '../types';

const DAY = 'YYYY-MM-DD';

/** Returns this month and the eleven months before, in Bangkok time. */
export const lastTwelveMonths = () =>
  Array.from({ length: 12 }, (_, monthsAgo) => bangkokClock().startOf('month').subtract(monthsAgo, 'month'));

export const sortIntoMonths = (entries: readonly LedgerEntry[]): LedgerMonth[] =>
  lastTwelveMonths().map((month) => ({
    startDate: month.format(DAY),
    endDate: month.endOf('month').format(DAY),
    ledgerPointList: entries.filter(({ created_at }) => bangkokClock(created_at).isSame(month, 'month')),
  }));

const keeping = (months: readonly LedgerMonth[], keep: (entry: LedgerEntry) => boolean) =>
  months
    .map((month) => ({ ...month, ledgerPointList: month.ledgerPointList.filter(keep) }))
    .filter(({ ledgerPointList }) => ledgerPointList.length > 0);

export const withoutEmptyMonths = (months: readonly LedgerMonth[]) => keeping(months, () => true);

/** Splits the confirmed entries into earned points (`creditPoints`) and used points (`debitPoints`). */
export const filterLedgerList = (months: readonly LedgerMonth[]) => ({
  creditPoints: keeping(months, ({ status, debit }) => status === STATUS_CONFIRMED && !debit),
  debitPoints: keeping(months, ({ status, debit }) => status === STATUS_CONFIRMED && Boolean(debit)),
});

/** Adds a later page to the loaded months. Each entry is listed only once. */
export function mergeMonths(held: readonly LedgerMonth[], fresh: readonly LedgerMonth[]) {
  const months = withoutEmptyMonths(held);
  for (const month of fresh) {
    const same = months.find(
      ({ startDate, endDate }) => startDate === month.startDate && endDate === month.endDate,
    );
    if (same)
      same.ledgerPointList = withPage(same.ledgerPointList, month.ledgerPointList, false, ({ id }) => id);
    else months.push(month);
  }
  return months;
}
