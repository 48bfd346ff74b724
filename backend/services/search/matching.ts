import { products } from '../../data/catalogue/products';
import type { Product } from '../../data/catalogue/types';

const SHORTEST_CORRECTED_WORD = 4;

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);

export const isThai = (text: string) => /\p{Script=Thai}/u.test(text);

/**
 * Whether the text contains the word. English words must match from their beginning. Thai is written without spaces, so a Thai
 * word may be anywhere in the text.
 */
function holds(text: string, word: string) {
  if (isThai(word)) return text.includes(word);
  const stem = word.length > 3 ? word.replace(/e?s$/, '') : word;
  return wordsOf(text).some((each) => each.startsWith(stem));
}

function weightOf({ title, name, categories, sku, barcode }: Product, word: string) {
  if (word === sku || word === barcode) return 10;
  const inCategory = categories.slice(1).some(({ title }) => holds(`${title.en} ${title.th}`, word)) ? 1 : 0;
  // Gives more weight to the word that says what the product is. "Jasmine Rice" is rice, but "Rice Cooker" is not. In English
  // this is the last word, in Thai the first.
  const isTheThing = holds(wordsOf(name.en).at(-1) ?? '', word) || name.th.startsWith(word) ? 2 : 0;
  return inCategory + isTheThing + (holds(`${title.en} ${title.th}`, word) ? 2 : 0);
}

/** How well the product matches the query. 0 if any word is missing. "*" matches all products. */
function relevanceOf(product: Product, query: string) {
  const weights = wordsOf(query).map((word) => (word === '*' ? 1 : weightOf(product, word)));
  if (weights.includes(0)) return 0;
  return weights.reduce((sum, weight) => sum + weight, product.traits.has('best') ? 1.5 : 1);
}

export const matchesOf = (query: string) =>
  products
    .map((product) => ({ product, relevance: relevanceOf(product, query) }))
    .filter(({ relevance }) => relevance > 0)
    .sort((a, b) => b.relevance - a.relevance)
    .map(({ product }) => product);

/** Whether two words differ by only one typing mistake: a wrong, missing or extra letter, or two swapped letters. */
function isOneSlipApart(typed: string, known: string) {
  let same = 0;
  while (same < typed.length && typed[same] === known[same]) same += 1;
  const [a, b] = [typed.slice(same), known.slice(same)];
  return (
    a.slice(1) === b.slice(1) || a.slice(1) === b || a === b.slice(1) || `${a[1]}${a[0]}${a.slice(2)}` === b
  );
}

export function corrected(query: string) {
  const vocabulary = products.flatMap(({ title }) => wordsOf(title.en));
  const correct = (word: string) =>
    word.length < SHORTEST_CORRECTED_WORD || vocabulary.includes(word)
      ? word
      : (vocabulary.find((known) => isOneSlipApart(word, known)) ?? word);
  return wordsOf(query).map(correct).join(' ');
}
