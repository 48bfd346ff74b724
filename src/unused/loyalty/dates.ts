// Dates come as "YYYY-MM-DD", and months are written in full.
import { dayInBangkok } from '@/features/loyalty/dates';
import { MONTHS, type Translate } from '@/features/loyalty/monthNames';
import { formatDate } from '@/localisation/dates';

/** `text` is "DD/MM/YYYY". */
export function convertStringDateToFormattedDate(text: string, pattern: string) {
  const day = text
    .split('/')
    .map((part) => part.padStart(2, '0'))
    .reverse()
    .join('-');
  return formatDate(pattern)(dayInBangkok(day));
}

export const getMonthNameShorts = (t: Translate) => MONTHS.map((month) => t(`global.monthsShort.${month}`));
