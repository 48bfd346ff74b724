import { atHour, DAY_MS, iso } from '../orders/purchase';

const DAYS_AHEAD = [1, 2, 3];
const HOURS = [
  [6, 9],
  [9, 12],
  [13, 16],
  [17, 20],
] as const;

/** The id is the day and the first hour, so that it means the same after midnight. */
export const deliverySlots = (now = Date.now()) =>
  DAYS_AHEAD.map((ahead) => {
    const noon = atHour(now + ahead * DAY_MS, 12);
    const day = iso(noon).slice(0, 10);
    const slots = HOURS.map(([first, last]) => ({
      id: `${day}/${first}`,
      hours: [first, last].map((hour) => `${String(hour).padStart(2, '0')}:00`).join('–'),
      from: iso(atHour(noon, first)),
      to: iso(atHour(noon, last)),
    }));
    return { day, noon, slots };
  });

export const findSlot = (id: string | undefined) =>
  deliverySlots()
    .flatMap(({ slots }) => slots)
    .find((slot) => slot.id === id);
