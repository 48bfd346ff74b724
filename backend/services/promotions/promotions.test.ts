import { customers } from '../../data/customers';
import { basketOf, fillBasket } from '../basket/baskets';
import { priceBasket } from '../basket/prices';
import { defaultCardNumber } from '../loyalty/members';
import { unlockPromotion } from './unlocked';

function priced(lines: Record<string, number>) {
  fillBasket(lines);
  return priceBasket(basketOf());
}

const bonusesOf = (lines: Record<string, number>) =>
  Object.fromEntries(
    priced(lines)
      .earnings.estimatedPointsDetails.filter(({ ruleId }) => ruleId !== 'order-points')
      .map(({ ruleId, points }) => [ruleId, points]),
  );

test.each([
  ['one snack gets no discount', { 41104: 1 }, 219],
  ['any two snacks get the discount', { 41104: 1, 41106: 1 }, 286.2],
  ['a set without a product of each group gets no discount', { 71104: 2, 71106: 1 }, 187],
  ['a complete set gets the discount', { 71104: 1, 71106: 1, 71108: 1 }, 167],
])('bundle offers: %s', (_, lines, subtotal) => {
  expect(priced(lines).subtotal).toBe(subtotal);
});

test.each([
  ['no extra points below the target', { 52104: 5 }, {}],
  ['the points once when it reaches the target', { 52104: 12 }, { 'rule-15': 100 }],
  ['the points again for each further target', { 72202: 1 }, { 'rule-18': 100 }],
  ['no more points than the limit', { 72202: 3 }, { 'rule-18': 150 }],
  ['no points from a promotion that was already used', { 23202: 2 }, {}],
  ['only the points of the highest step that it reaches', { 31104: 7 }, { 'big-basket-2': 120 }],
])('an order earns %s', (_, lines, expected) => {
  expect(bonusesOf(lines)).toEqual(expected);
});

test('a code adds its promotion only to the card that used the code', () => {
  unlockPromotion('another card', 'code-bonus');
  expect(bonusesOf({ 31102: 3 })).toEqual({});
  unlockPromotion(defaultCardNumber(customers[0]) ?? '', 'code-bonus');
  expect(bonusesOf({})).toEqual({ 'code-bonus': 50 });
});
