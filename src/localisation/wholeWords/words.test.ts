import { products } from '@backend/data/catalogue/products';
import { en } from '../texts/en';
import { th } from '../texts/th';
import { MOMENT, SIZE, wordsInPieces } from './cutWords';
import { WHOLE_WORDS, withJoiners } from './words';

test('the optimised search finds the same words as a simple search in real texts', () => {
  const plain = new RegExp(
    `(${wordsInPieces.map((pieces) => pieces.join('')).join('|')}|${SIZE}|${MOMENT})`,
    'g',
  );
  const texts = JSON.stringify([en, th, products]).split('"');

  const found = texts.map((text) => text.match(WHOLE_WORDS));
  expect(found).toEqual(texts.map((text) => text.match(plain)));
  expect(new Set(found.flat()).size).toBeGreaterThan(100);
});

test.each([
  ['Placed on Mon 28 Dec 2026 at 13:05', 'Placed on Mon 28_Dec_2026 at_13:05'],
  ['จ. 28 ธ.ค. 2569 เวลา 13:05 น.', 'จ. 28_ธ.ค._2569 เวลา_13:05_น.'],
  ['Tue 29 Dec 2026 09:00 - 12:00', 'Tue 29_Dec_2026 09:00_-_12:00'],
  ['before 31 December 2026.', 'before 31_December_2026.'],
  ['5 กุมภาพันธ์ 2569', '5_กุมภาพันธ์_2569'],
  ['Buy 3 for 2000 ฿', 'Buy 3 for 2000_฿'],
  ['ซีอิ๊วขาว 700 มล. x 12', 'ซีอิ๊วขาว 700_มล._x_12'],
])('no line breaks inside a date, a time or a size: %j', (text, drawn) => {
  expect(withJoiners(text).replaceAll('\u00A0', '_')).toBe(drawn);
});
