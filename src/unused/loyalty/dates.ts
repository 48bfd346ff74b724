// Unused. The services send dates as "YYYY-MM-DD", and `getMonthNameShort` returns the short name of a month.
import { dayInBangkok } from '@/features/loyalty/dates';
import { MONTHS, type Translate } from '@/features/loyalty/monthNames';
import { formatDate } from '@/localisation/dates';

/** Formats a date that is written as "DD/MM/YYYY". Leading zeros may be missing. */
export function convertStringDateToFormattedDate(text: string, pattern: string) {
  const day = text
    .split('/')
    .map((part) => part.padStart(2, '0'))
    .reverse()
    .join('-');
  return formatDate(pattern)(dayInBangkok(day));
}

export const getMonthNameShorts = (t: Translate) => MONTHS.map((month) => t(`global.monthsShort.${month}`));
