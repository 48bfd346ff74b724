import { isEventFound, isFlagFound } from './search';

test.each([
  ['order_history_enabled', 'order history', true],
  ['order_history_enabled', ' ORDER_HISTORY ', true],
  ['order_history_enabled', '  ', true],
  ['order_history_enabled', 'orderhistory', false],
  ['EN locale', 'en locale', true],
])('the flag %p is found by the search text %p: %p', (name, text, isFound) => {
  expect(isFlagFound(name, text)).toBe(isFound);
});

test.each([
  ['addToBasket', 'BASKET', true],
  ['addToBasket', ' basket', false],
  ['a_b_c', 'a b_c', true],
  ['a_b_c', 'a b c', false],
  ['a_b_c', 'a_b_c', true],
  [undefined, '', true],
])('the event %p is found by the search text %p: %p', (name, text, isFound) => {
  expect(isEventFound(name, text)).toBe(isFound);
});
