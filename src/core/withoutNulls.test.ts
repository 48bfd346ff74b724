import { dropNullEntries } from './withoutNulls';

test('a reply loses the null entries of its lists, and nothing else', () => {
  const reply = { rows: [null, { end: null }, [null]], none: null, text: '[null, null]' };
  expect(JSON.parse(dropNullEntries(JSON.stringify(reply, null, 2)))).toEqual({
    ...reply,
    rows: [{ end: null }, []],
  });
});
