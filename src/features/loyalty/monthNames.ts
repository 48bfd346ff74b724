import type { TFunction } from 'i18next';

/** A component passes the `t` of `useTranslation`, so that its texts follow a change of language. */
export type Translate = TFunction;

export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

export const getMonthName = (t: Translate) => MONTHS.map((month) => t(`global.months.${month}`));
export const getMonthNameShort = (t: Translate, date: Date) =>
  t(`global.monthsShort.${MONTHS[date.getMonth()] ?? 'January'}`);
