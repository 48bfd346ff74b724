import { brands } from '../../data/catalogue/brands';
import { products } from '../../data/catalogue/products';
import type { Product } from '../../data/catalogue/types';
import { isThai, matchesOf } from './matching';

const MOST_SUGGESTIONS = 5;

/** Search texts for a product: its English name, the last word of that name (such as "rice") and its Thai name. */
const queriesOf = ({ name }: Product) => [name.en, name.en.split(' ').at(-1) ?? '', name.th];

/**
 * The position of the typed text in a search text, or -1. English text must be at the start of a word. Thai text can be
 * anywhere.
 */
const placeIn = (query: string, typed: string) =>
  isThai(typed) ? query.indexOf(typed) : ` ${query}`.indexOf(` ${typed}`);

export const shortHandleOf = (slug: string) => slug.slice(slug.lastIndexOf('/') + 1);

export function suggestQueries(text = '') {
  const typed = text.trim().toLowerCase();
  const known = [...products.flatMap(queriesOf), ...brands.flatMap(({ name }) => [name.en, name.th])];
  return [...new Set(known.map((query) => query.toLowerCase()))]
    .filter((query) => typed !== '' && !/[(),]/.test(query) && placeIn(query, typed) >= 0)
    .map((query) => ({ query, found: matchesOf(query) }))
    .filter(({ found }) => found.length > 0)
    .sort((a, b) => b.found.length - a.found.length || a.query.length - b.query.length)
    .slice(0, MOST_SUGGESTIONS)
    .map(({ query, found }) => {
      const start = placeIn(query, typed);
      const category = found[0]?.categories.at(-1);
      const handle = category && (isThai(query) ? category.title.th : shortHandleOf(category.slug));
      return {
        document: {
          id: `suggestion-${query}`,
          query,
          popularity: found.length,
          collections: ['all-products', ...(handle ? [handle] : [])],
          brand: '',
          title: query,
        },
        highlight: {
          field: 'query',
          matched_tokens: [typed],
          snippet: `${query.slice(0, start)}<mark>${typed}</mark>${query.slice(start + typed.length)}`,
        },
      };
    });
}
