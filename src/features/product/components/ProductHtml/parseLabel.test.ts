/*
 * Checks both results of `parseLabel`: a tree for a simple label, and undefined for each text in a
 * table.
 */
import { parseLabel } from './parseLabel';

const plain = (words: string) => ({ words, isBold: false });

test('parses a label and removes extra spaces, as a browser does', () => {
  // The space before "14:00" disappears because "Order by " already ends with one. "&" is accepted
  // here because a space follows it.
  expect(
    parseLabel('<ML4>\n  Order   by <b> 14:00</b> \n</ML4>\n<preordericon></preordericon>R & D'),
  ).toEqual([
    { tag: 'ml4', children: [[plain('Order by '), { words: '14:00', isBold: true }]] },
    { tag: 'preordericon', children: [] },
    [plain('R & D')],
  ]);
});

test.each([
  '<ul><li>Today</li></ul>',
  '<ml4 style="color: red">Today</ml4>',
  'Fish &amp; chips',
  '1 < 2',
  '<ml4>Today',
  'Today</ml4>',
  '<ml4><mr4>Today</ml4></mr4>',
  '<b><ml4>Today</ml4></b>',
  '<b>Today',
  '<constructor>Today</constructor>',
])('%s is not a simple label, so the HTML engine has to render it', (html) => {
  expect(parseLabel(html)).toBeUndefined();
});
