import type { TFunction } from 'i18next';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { getMonthNameShort } from '@/features/loyalty/monthNames';
import { BUDDHIST_ERA_DIFFERENCE, bangkokClock, type DateFormatter, formatDate } from '@/localisation/dates';
import { isTHLocaleUsing } from '@/localisation/locale';
import type { BasketLine, DeliveryWindow } from '../types';

export type DeliveryDate = string | Date | null | undefined;

const DAY_MS = 24 * 60 * 60 * 1000;
const EARLIEST_DAYS = 3;

/** Returns the earliest and the latest delivery date of these lines. */
export function deliveryWindowOf(lines: readonly BasketLine[]): DeliveryWindow {
  const datesOf = (end: keyof DeliveryWindow) =>
    lines
      .flatMap(({ shippingInfo }) => shippingInfo?.[0]?.[end] ?? [])
      .sort((one, other) => Number(new Date(one)) - Number(new Date(other)));
  return {
    deliveryTimeEarliestDate: datesOf('deliveryTimeEarliestDate').at(0),
    deliveryTimeLatestDate: datesOf('deliveryTimeLatestDate').at(-1),
  };
}

/** Returns day, month and year in the device's time zone. */
const partsOf = (t: TFunction, date: Date) => ({
  day: date.getDate(),
  month: getMonthNameShort(t, date),
  year: date.getFullYear() + (isTHLocaleUsing() ? BUDDHIST_ERA_DIFFERENCE : 0),
});

const dateOr = (date: DeliveryDate, daysAhead: number) => new Date(date || Date.now() + daysAhead * DAY_MS);

const rangeText = (latestDays: number) => (t: TFunction, earliest?: DeliveryDate, latest?: DeliveryDate) => {
  const start = partsOf(t, dateOr(earliest, EARLIEST_DAYS));
  const end = partsOf(t, dateOr(latest, latestDays));
  const from = [start.day, start.month !== end.month && start.month, start.year !== end.year && start.year];
  return `${from.filter(Boolean).join(' ')} - ${end.day} ${end.month} ${end.year}`;
};

export const get3PDeliveryDate = rangeText(5);
export const getBulkyDeliveryDate = rangeText(7);

export function get1PDeliveryDate(t: TFunction) {
  const tomorrow = new Date();
  tomorrow.setDate(tomorrow.getDate() + 1);
  const { day, month, year } = partsOf(t, tomorrow);
  return `${day} ${month} ${year}`;
}

/** Formats the dates in Bangkok time. In components, pass `useFormatDate()` as `format`. */
export function getPreOrderDeliveryDate(
  start?: DeliveryDate,
  end?: DeliveryDate,
  format: (pattern: string) => DateFormatter = formatDate,
) {
  if (!start || !end) return ' - ';
  const startPattern =
    bangkokClock(start).month() === bangkokClock(end).month() ? 'DD' : dateFormats.deliveryDate;
  return `${format(startPattern)(start)} - ${format(dateFormats.campaignSpendingTransactionDate)(end)}`;
}
