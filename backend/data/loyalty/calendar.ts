const BANGKOK_AHEAD_MS = 7 * 60 * 60 * 1000;

/** The time in Bangkok. Read it with the `getUTC…` methods. */
export const bangkokTime = (instant: string | number = Date.now()) =>
  new Date(new Date(instant).getTime() + BANGKOK_AHEAD_MS);

/**
 * Returns the time 11:15 in Bangkok on a day of a month. `months` is 0 for the current month and 1 for the next. `day` 0 is the
 * last day of the month before.
 */
export function dayOfMonth(months: number, day: number) {
  const now = bangkokTime();
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months, day, 4, 15)).toISOString();
}

export const firstDay = (months: number) => dayOfMonth(months, 1).slice(0, 10);
export const lastDay = (months: number) => dayOfMonth(months + 1, 0).slice(0, 10);

/** The number of months from a given month until now. `month` is 0 for January. */
export function monthsSince(year: number, month: number) {
  const now = bangkokTime();
  return (now.getUTCFullYear() - year) * 12 + now.getUTCMonth() - month;
}
