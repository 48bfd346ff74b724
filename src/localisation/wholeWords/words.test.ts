import { products } from '@backend/data/catalogue/products';
import { en } from '../texts/en';
import { th } from '../texts/th';
import { SIZE, wordsInPieces } from './cutWords';
import { WHOLE_WORDS } from './words';

test('the quick search finds in real texts what a plain one finds', () => {
  const plain = new RegExp(`(${wordsInPieces.map((pieces) => pieces.join('')).join('|')}|${SIZE})`, 'g');
  const texts = JSON.stringify([en, th, products]).split('"');

  const found = texts.map((text) => text.match(WHOLE_WORDS));
  expect(found).toEqual(texts.map((text) => text.match(plain)));
  expect(new Set(found.flat()).size).toBeGreaterThan(100);
});
