import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import { lastDay } from '../../data/loyalty/calendar';
import { type Booking, pastBookings } from './history';

export type Entry = Booking & { id: string; at: string };

export const WELCOME = { points: 100, eventName: 'GENERATE_MEMBERSHIP_ID' };

/** The share of a card's points that expires at the end of a month. Month 0 is the current one, month 1 the next. */
const EXPIRING_SHARES = new Map([
  [1, 0.1],
  [0, 0.02],
]);
/** The ids of new entries are counted from this number, which is higher than any number in the sample data. */
const FIRST_NEW_POSITION = 1000;

const state = memory(() => ({ ledgers: new Map<string, Entry[]>(), booked: 0 }));

const toEntry = (cardNumber: string, booking: Booking, position: number): Entry => ({
  ...booking,
  id: `${cardNumber}-${position + 1}`,
  at: booking.at ?? new Date().toISOString(),
});

/**
 * Returns all ledger entries of a card, in the order in which they were added. The ledger of a card without sample data begins
 * with the welcome points.
 */
export function ledgerOf(cardNumber: string): Entry[] {
  const held = state.ledgers.get(cardNumber);
  if (held) return held;
  const past = pastBookings.get(cardNumber)?.() ?? [WELCOME];
  const ledger = past.map((booking, position) => toEntry(cardNumber, booking, position));
  state.ledgers.set(cardNumber, ledger);
  return ledger;
}

export const balanceOf = (cardNumber: string) =>
  ledgerOf(cardNumber).reduce((sum, { points, isPending }) => sum + (isPending ? 0 : points), 0);

/** The points that expire at the end of this month and of the next one, unsorted. */
export const expiringPointsOf = (cardNumber: string) =>
  [...EXPIRING_SHARES]
    .map(([months, share]) => ({
      points: Math.floor(balanceOf(cardNumber) * share),
      expiryDate: lastDay(months),
    }))
    .filter(({ points }) => points > 0);

/** Adds or takes points. Only this function changes a card's balance. It refuses to take more points than the card has. */
export function bookPoints(cardNumber: string, booking: Booking): Entry {
  if (balanceOf(cardNumber) + booking.points < 0)
    throw new Refusal(400, 'The card does not hold enough points', { errorCode: 'INSUFFICIENT_POINTS' });
  const ledger = ledgerOf(cardNumber);
  const entry = toEntry(cardNumber, booking, FIRST_NEW_POSITION + state.booked++);
  ledger.push(entry);
  return entry;
}
