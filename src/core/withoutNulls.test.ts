import { dropNullEntries } from './withoutNulls';

test('removes the null entries from the lists in a reply, and nothing else', () => {
  const reply = { rows: [null, { end: null }, [null]], none: null, text: '[null, null]' };
  expect(JSON.parse(dropNullEntries(JSON.stringify(reply, null, 2)))).toEqual({
    ...reply,
    rows: [{ end: null }, []],
  });
});
