import { withUnchanged } from './withUnchanged';

const held = { id: 1, price: 5, tiers: [{ from: 2 }], note: null, limit: undefined };

test.each([
  ['nothing', {}, true],
  ['a value', { price: 6 }, false],
  ['a value deep inside', { tiers: [{ from: 3 }] }, false],
  ['the length of a list', { tiers: [{ from: 2 }, { from: 4 }] }, false],
  ['a list for a record', { tiers: { 0: { from: 2 } } }, false],
  ['null for a record', { note: {} }, false],
  ['a new field', { refund: true }, false],
])('a record in which %s has changed', (_, change, isKept) => {
  const sent = { ...structuredClone(held), ...change };
  const [row] = withUnchanged<{ id: number }>([sent], [held], ({ id }) => id);
  expect(row).toBe(isKept ? held : sent);
});
