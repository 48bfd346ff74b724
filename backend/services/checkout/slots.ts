import { deliveryDaysOf } from '../../data/catalogue/delivery';
import { storeByCode } from '../../data/stores';
import { atHour, DAY_MS, HOUR_MS, iso, TIME_TO_PAY_MS } from '../orders/purchase';
import { basketFor, type Checkout, isExpress, pricesOf } from './checkouts';

const DAYS_OFFERED = 3;

/** The hours at which deliveries begin, how long they last, and how long before it one must be ordered. */
const WAYS = {
  // An order may be paid later, but not once its delivery has begun.
  regular: { starts: [6, 9, 13, 18], hours: 3, lead: TIME_TO_PAY_MS },
  express: { starts: [6, 8, 10, 12, 14, 16, 18, 20], hours: 2, lead: HOUR_MS },
};

const clock = (hour: number) => `${String(hour).padStart(2, '0')}:00`;

/** The retailer's own goods, and those of partners that its lorries bring. */
export const shopsWithSlot = (checkout: Checkout) =>
  pricesOf(checkout).shops.filter(({ seller }) => !seller || seller.carrier);

/** For what the retailer delivers. The id is the day and the first hour, so that it means the same after midnight. */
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

/** The page may have been open for long. */
export const hasMissedSlot = ({ slot, orderName }: Checkout) =>
  !orderName && !!slot && Date.parse(slot.from) <= Date.now();

/** The chosen one, or the next. */
export function slotOf(checkout: Checkout) {
  const { slot } = checkout;
  return slot && Date.parse(slot.from) > Date.now() ? slot : deliverySlots(checkout)[0]?.slots[0];
}
