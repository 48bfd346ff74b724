import { withUnchanged } from './withUnchanged';

const held = { id: 1, price: 5, tiers: [{ from: 2 }], note: null, limit: undefined };

test.each([
  ['no change', {}, true],
  ['another price', { price: 6 }, false],
  ['another nested value', { tiers: [{ from: 3 }] }, false],
  ['a longer list', { tiers: [{ from: 2 }, { from: 4 }] }, false],
  ['an object instead of a list', { tiers: { 0: { from: 2 } } }, false],
  ['an object instead of null', { note: {} }, false],
  ['a new field', { refund: true }, false],
])('only an unchanged record stays the same object: %s', (_, change, isKept) => {
  const sent = { ...structuredClone(held), ...change };
  const [row] = withUnchanged<{ id: number }>([sent], [held], ({ id }) => id);
  expect(row).toBe(isKept ? held : sent);
});
