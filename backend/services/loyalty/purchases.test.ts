/*
 * Checks that checkout, payment, delivery and cancellation leave the right traces in the points
 * ledger and in the spending of a card. The third test expects the untouched balance of 2480
 * although the second one credits points to the same card, so the tests rely on starting from
 * fresh state.
 */
import { customers } from '../../data/customers';
import { basketOf, fillBasket } from '../basket/baskets';
import { createCheckout, pricesOf } from '../checkout/checkouts';
import { completeCheckout } from '../checkout/pay';
import { cardsOf } from '../membership';
import { cancelOrders, deliverNewest, ordersNamed } from '../orders/book';
import { pointsOf, sumOf } from '../orders/purchase';
import { standingOf } from './enrolment';
import { CATERING_CARD, KITCHEN_CARD } from './history';
import { balanceOf, ledgerOf } from './ledger';

const [malee] = customers;
const BY_CARD = { payment: { channel: 'Credit card/Debit card', state: 'paid' } } as const;

/**
 * Prepares a checkout that pays with `points` from the given card. The shown total is computed
 * last, when the points and the card already count.
 */
function checkoutWith(points: number, cardNumber: string) {
  fillBasket({ 31102: 12 });
  basketOf().loyaltyPoints = points;
  const checkout = createCheckout(malee, {
    memberCardId: cardsOf(malee).find((card) => card.cardNumber === cardNumber)?.id,
  });
  checkout.shownTotal = pricesOf(checkout).total;
  return checkout;
}

/**
 * Collects the three things a purchase changes: the balance, the number of pending entries and the
 * first spending figure.
 */
const standing = () => ({
  balance: balanceOf(KITCHEN_CARD),
  pending: ledgerOf(KITCHEN_CARD).filter(({ isPending }) => isPending).length,
  spent: standingOf(KITCHEN_CARD).spending[0],
});

test('a purchase is booked once even if it is paid twice, and a cancellation reverses the booking', () => {
  const before = standing();
  const checkout = checkoutWith(200, KITCHEN_CARD);
  const name = completeCheckout(checkout, BY_CARD) ?? '';
  expect(completeCheckout(checkout, BY_CARD)).toBe(name);
  // 2480 - 200 = 2280. The earned points are the one pending entry and are not in the balance yet.
  expect(standing()).toEqual({ balance: 2280, pending: 1, spent: 48_727 });

  cancelOrders(ordersNamed(name), 'No need');
  expect(standing()).toEqual(before);
});

test('the points of an order can be used after its delivery, and the order details show the same number', () => {
  const checkout = checkoutWith(0, KITCHEN_CARD);
  const { pointsEarned } = pricesOf(checkout);
  const name = completeCheckout(checkout, BY_CARD) ?? '';
  deliverNewest();
  expect(standing()).toMatchObject({ balance: 2480 + pointsEarned, pending: 0 });
  expect(sumOf(ordersNamed(name), pointsOf)).toBe(pointsEarned);
});

test('if the chosen card has too few points, no other card pays instead', () => {
  // 136 is one point more than the card holds, the smallest amount that must fail.
  expect(completeCheckout(checkoutWith(136, CATERING_CARD), BY_CARD)).toBeUndefined();
  expect([balanceOf(CATERING_CARD), balanceOf(KITCHEN_CARD)]).toEqual([135, 2480]);
});
