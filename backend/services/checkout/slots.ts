import { deliveryDaysOf } from '../../data/catalogue/delivery';
import { storeByCode } from '../../data/stores';
import { atHour, DAY_MS, HOUR_MS, iso, TIME_TO_PAY_MS } from '../orders/purchase';
import { basketFor, type Checkout, isExpress, pricesOf } from './checkouts';

const DAYS_OFFERED = 3;

/**
 * The delivery times of regular and express orders. `starts` are the hours at which they begin, and `hours` is their length. An
 * order must be placed at least `lead` before the start.
 */
const WAYS = {
  // A regular order must be paid before its delivery begins, so `lead` gives the customer time to pay.
  regular: { starts: [6, 9, 13, 18], hours: 3, lead: TIME_TO_PAY_MS },
  express: { starts: [6, 8, 10, 12, 14, 16, 18, 20], hours: 2, lead: HOUR_MS },
};

const clock = (hour: number) => `${String(hour).padStart(2, '0')}:00`;

/** The parts of the order that the retailer's lorries deliver: the retailer's own goods, and the goods of some partners. */
export const shopsWithSlot = (checkout: Checkout) =>
  pricesOf(checkout).shops.filter(({ seller }) => !seller || seller.carrier);

/**
 * The delivery times for goods that the retailer delivers. An id consists of the date and the first hour, so that it still
 * means the same time after midnight.
 */
export function deliverySlots(checkout: Checkout, now = Date.now()) {
  const store = storeByCode(basketFor(checkout).storeCodes[0]);
  const [earliest] = deliveryDaysOf(
    shopsWithSlot(checkout).flatMap(({ lines }) => lines.map(({ product }) => product)),
    {
      isExpress: isExpress(checkout),
      isSameDay: store?.sameDay,
    },
  );
  const { starts, hours, lead } = WAYS[isExpress(checkout) ? 'express' : 'regular'];
  const days = Array.from({ length: DAYS_OFFERED + 1 }, (_, index) => {
    const ahead = earliest + index;
    const noon = atHour(now + ahead * DAY_MS, 12);
    const day = iso(noon).slice(0, 10);
    const slots = starts
      .filter((start) => atHour(noon, start) >= now + lead)
      .map((start) => ({
        id: `${day}/${start}`,
        hours: `${clock(start)}–${clock(start + hours)}`,
        from: iso(atHour(noon, start)),
        to: iso(atHour(noon, start + hours)),
      }));
    return { day, ahead, noon, slots };
  });
  return days.filter(({ slots }) => slots.length > 0).slice(0, DAYS_OFFERED);
}

export const findSlot = (checkout: Checkout, id: string | null) =>
  deliverySlots(checkout)
    .flatMap(({ slots }) => slots)
    .find((slot) => slot.id === id);

/** Whether the chosen delivery time has already begun. This happens if the page was open for a long time. */
export const hasMissedSlot = ({ slot, orderName }: Checkout) =>
  !orderName && !!slot && Date.parse(slot.from) <= Date.now();

/** Returns the chosen delivery time. If no time is chosen or the chosen time has passed, returns the next available time. */
export function slotOf(checkout: Checkout) {
  const { slot } = checkout;
  return slot && Date.parse(slot.from) > Date.now() ? slot : deliverySlots(checkout)[0]?.slots[0];
}
