// In a component, pass the `language` of `useLanguage()` to the functions of this file. Otherwise the React compiler caches
// their texts, and the texts stay in the old language after a switch.
import { dateFormats } from '@/configuration/constants/dateFormats';
import { formatIn } from '@/localisation/dates';
import { isTHLocale } from '@/localisation/locale';
import { currentLanguage, type Locale, translator } from '@/localisation/translator';
import type { OrderSummary } from '../types';
import { hasArrived } from './facts';

type Dated = Pick<OrderSummary, 'deliverySlot' | 'deliveredOnTimestamp'>;
type Instant = string | undefined;

/** Returns functions that format dates. A missing date becomes a dash, not the current time. */
export function dateWriter(language: Locale, dayFormat: string = dateFormats.orderDeliveryDate) {
  const day = (instant: Instant) => formatIn(language, dayFormat, instant ?? null);
  const time = (instant: Instant) => formatIn(language, dateFormats.orderDeliveryTime, instant ?? null);
  return {
    day,
    moment: (instant: Instant) =>
      `${day(instant)} ${translator.t('order.label.deliveryAt', { lng: language })} ${time(instant)}`,
    hours: (date: Instant, from: Instant, to: Instant) => `${day(date)} ${time(from)} - ${time(to)}`,
    days: (from: Instant, to: Instant) => `${day(from)} - ${day(to)}`,
  };
}

function deliveryDates({ deliverySlot, deliveredOnTimestamp }: Dated, write: ReturnType<typeof dateWriter>) {
  function describeSlot() {
    const { from, to } = deliverySlot ?? {};
    if (!from && !to) return undefined;
    if (!from || !to) return write.day(from ?? to);
    if (from === to) return write.moment(to);
    return write.day(from) === write.day(to) ? write.hours(from, from, to) : write.days(from, to);
  }
  return {
    deliveryDate: describeSlot(),
    deliveredDate: deliveredOnTimestamp ? write.moment(deliveredOnTimestamp) : undefined,
  };
}

export const getOrderDeliveryDatesV2 = (order: Dated, language = currentLanguage()) =>
  deliveryDates(order, dateWriter(language));

export const getOrderDeliveryDatesV3 = (order: Dated, language = currentLanguage()) =>
  deliveryDates(order, dateWriter(language, isTHLocale ? dateFormats.orderDeliveryDateTh : undefined));

export function getOrderDeliveryDateSectionValue(
  status?: string,
  deliverySlot?: Dated['deliverySlot'],
  deliveredOnTimestamp?: string,
  language = currentLanguage(),
) {
  const { deliveryDate, deliveredDate } = getOrderDeliveryDatesV2(
    { deliverySlot, deliveredOnTimestamp },
    language,
  );
  return (hasArrived(status) && deliveredDate) || deliveryDate;
}

/** Returns a text such as "Mon 05 Jan 2024 at 14:30", or an empty text if there is no date. */
export function describeMoment(instant: Instant, language: Locale) {
  if (!instant) return '';
  const day = formatIn(
    language,
    isTHLocale ? dateFormats.orderPlacedDateV2Th : dateFormats.orderPlacedDateV2,
    instant,
  );
  const placedAt = formatIn(language, dateFormats.orderPlacedTimeV2, instant);
  return `${day} ${translator.t('order.label.placedAt', { placedAt, lng: language })}`;
}
