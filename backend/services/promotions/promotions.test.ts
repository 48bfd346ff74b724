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
  ['one snack is no multi-buy', { 41104: 1 }, 219],
  ['any two snacks are', { 41104: 1, 41106: 1 }, 286.2],
  ['a set needs something of each of its groups', { 71104: 2, 71106: 1 }, 187],
  ['a whole set', { 71104: 1, 71106: 1, 71108: 1 }, 167],
])('%s', (_, lines, subtotal) => {
  expect(priced(lines).subtotal).toBe(subtotal);
});

test.each([
  ['below the target', { 52104: 5 }, {}],
  ['at the target, once', { 52104: 12 }, { 'rule-15': 100 }],
  ['again for each target', { 72202: 1 }, { 'rule-18': 100 }],
  ['no more than the cap', { 72202: 3 }, { 'rule-18': 150 }],
  ['none of a promotion that is used up', { 23202: 2 }, {}],
  ['only the highest step of the ladder', { 31104: 7 }, { 'big-basket-2': 120 }],
])('points: %s', (_, lines, expected) => {
  expect(bonusesOf(lines)).toEqual(expected);
});

test('a code adds its promotion to its own card', () => {
  unlockPromotion('another card', 'code-bonus');
  expect(bonusesOf({ 31102: 3 })).toEqual({});
  unlockPromotion(defaultCardNumber(customers[0]) ?? '', 'code-bonus');
  expect(bonusesOf({})).toEqual({ 'code-bonus': 50 });
});
