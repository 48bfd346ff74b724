import { memory } from '../../core/state';
import { baht, pointsOf, priceOfLines } from '../orders/purchase';
import type { Order } from '../orders/types';
import { standingOf } from './enrolment';
import { KITCHEN_CARD } from './history';
import { bookPoints, ledgerOf } from './ledger';

type Points = { pointsUsed: number; pointsEarned: number };

const state = memory(() => ({
  /** The member card of each order that was placed since the back end was started, by order number. */
  cards: new Map<string, string>(),
}));

function countSpending(cardNumber: string, { lines, voucher }: Order, sign: 1 | -1) {
  const { spending } = standingOf(cardNumber);
  spending[0] = baht((spending[0] ?? 0) + sign * (priceOfLines(lines) - (voucher?.amount ?? 0)));
}

/**
 * Adds a purchase to the ledger of a member card. A purchase has one order for each seller (`shares`), and the first order gets
 * all the points. Earned points are pending until the delivery.
 */
export function bookPurchase(cardNumber: string, shares: Order[], { pointsUsed, pointsEarned }: Points) {
  const orderNumber = shares[0]?.number;
  if (pointsUsed > 0) bookPoints(cardNumber, { points: -pointsUsed, orderNumber });
  if (pointsEarned > 0) bookPoints(cardNumber, { points: pointsEarned, orderNumber, isPending: true });
  for (const share of shares) {
    state.cards.set(share.number, cardNumber);
    countSpending(cardNumber, share, 1);
  }
}

/** Makes the points of an order usable after its delivery. The sample orders belong to `KITCHEN_CARD`. */
export function creditPoints(share: Order) {
  const cardNumber = state.cards.get(share.number) ?? KITCHEN_CARD;
  const points = pointsOf(share);
  if (points === 0) return;
  const ledger = ledgerOf(cardNumber);
  const pending = ledger.findIndex((entry) => entry.isPending && entry.orderNumber === share.number);
  if (pending >= 0) ledger.splice(pending, 1);
  bookPoints(cardNumber, { points, orderNumber: share.number });
}

/**
 * Reverses the ledger entries of a cancelled order. The order earns no points, and the points that paid for it are returned.
 */
export function undoPurchase(share: Order) {
  const cardNumber = state.cards.get(share.number);
  if (!cardNumber) return;
  state.cards.delete(share.number);
  countSpending(cardNumber, share, -1);

  const ledger = ledgerOf(cardNumber);
  for (const entry of ledger.filter(({ orderNumber }) => orderNumber === share.number)) {
    if (entry.isPending) ledger.splice(ledger.indexOf(entry), 1);
    else
      bookPoints(cardNumber, {
        points: -entry.points,
        eventName: 'REFUND_POINTS',
        orderNumber: share.number,
      });
  }
}
