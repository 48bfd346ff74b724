import type { TFunction } from 'i18next';

/**
 * The type of the function `t`. Components must pass the `t` of `useTranslation`, so that their texts change with the language.
 */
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
