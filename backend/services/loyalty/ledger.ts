import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import { lastDay } from '../../data/loyalty/calendar';
import { type Booking, pastBookings } from './history';

export type Entry = Booking & { id: string; at: string };

export const WELCOME = { points: 100, eventName: 'GENERATE_MEMBERSHIP_ID' };

/** By how many months ahead they run out. */
const EXPIRING_SHARES = new Map([
  [1, 0.1],
  [0, 0.02],
]);
/** Beyond any card's past. Pending entries can be withdrawn, so a ledger's length gives no new id. */
const FIRST_NEW_POSITION = 1000;

const state = memory(() => ({ ledgers: new Map<string, Entry[]>(), booked: 0 }));

const toEntry = (cardNumber: string, booking: Booking, position: number): Entry => ({
  ...booking,
  id: `${cardNumber}-${position + 1}`,
  at: booking.at ?? new Date().toISOString(),
});

/** In the order of booking. A card without a past opens with the welcome points. */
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

/** What runs out at the end of this month and of the next one, in no order. */
export const expiringPointsOf = (cardNumber: string) =>
  [...EXPIRING_SHARES]
    .map(([months, share]) => ({
      points: Math.floor(balanceOf(cardNumber) * share),
      expiryDate: lastDay(months),
    }))
    .filter(({ points }) => points > 0);

/** The one way in which points change. Refuses to take more than the card holds. */
export function bookPoints(cardNumber: string, booking: Booking): Entry {
  if (balanceOf(cardNumber) + booking.points < 0)
    throw new Refusal(400, 'The card does not hold enough points', { errorCode: 'INSUFFICIENT_POINTS' });
  const ledger = ledgerOf(cardNumber);
  const entry = toEntry(cardNumber, booking, FIRST_NEW_POSITION + state.booked++);
  ledger.push(entry);
  return entry;
}
