/*
 * Tests the search mostly through its HTTP route, answered in the same process, so that the body,
 * matching, filters, order and facets run together. The helper `search` posts a query and adds the
 * English titles of the hits. Suggestions are fetched by a direct call, then searched for through
 * the route. The expected counts and prices come from the catalogue, so a change to its products
 * can change them.
 */
import { answerInProcess } from '@test/backend';
import { findProduct } from '../../data/catalogue/products';
import type { Filters } from './filters';
import type { SearchQuery, searchProducts } from './productSearch';
import { suggestQueries } from './suggestions';

const ORIGIN = 'http://localhost:4000';

/**
 * Takes its type from `searchProducts` itself, so that a changed reply shows up here as a type
 * error.
 */
async function search(query: SearchQuery) {
  const init = { method: 'POST', body: JSON.stringify(query) };
  const reply = await answerInProcess(`${ORIGIN}/search/api/v1/indexes/products/search`, init);
  const result: ReturnType<typeof searchProducts> = await reply.json();
  return { ...result, titles: result.hits.map(({ document }) => document.titleEn) };
}

// Covers an English name, a Thai name, a plural ("tomatoes" is cut to "tomato") and an unfinished
// last word ("ch" begins "cheese").
test.each([
  ['rice', 'Jasmine Rice'],
  ['ข้าวหอมมะลิ', 'Jasmine Rice'],
  ['tomatoes', 'Tomato'],
  ['meadowmere cream ch', 'Cream Cheese'],
])('the search for "%s" finds %s first', async (q, expected) => {
  expect((await search({ q })).titles[0]).toContain(expected);
});

// "chikcen" and "chicken" part after "chi", and swapping the next two letters of "kcen" gives
// "cken", which counts as one mistake.
test('a typing mistake is corrected only on request', async () => {
  expect((await search({ q: 'chikcen' })).found).toBe(0);
  const reply = await search({ q: 'chikcen', autocorrect: true });
  expect(reply.request_params.autocorrectedQuery).toBe('chicken');
  expect(reply.titles[0]).toContain('Chicken');
});

// The first two rows belong together: alcohol is left out until it is allowed. In the row with
// `to: 0`, only the lower limit of 500 applies.
test.each<[string, Filters, number]>([
  ['shiraz', {}, 0],
  ['shiraz', { allowAlcohol: true }, 2],
  ['jasmine rice', { expressDelivery: true, storeCode: '801' }, 4],
  ['coriander', { availability: true }, 0],
  ['jasmine rice', { hasPromotions: true }, 1],
  ['jasmine rice', { priceRange: { from: 500, to: 0 } }, 2],
  ['*', { seller: 'Teakhaven Furniture' }, 4],
  ['chair', { seller: 'tovak' }, 0],
  ['*', { category: ['dairy-eggs-and-frozen/eggs'] }, 4],
  ['*', { collections: ['Equipment on instalments'], delivery24Hr: true }, 2],
  ['*', { barcode: findProduct('31102')?.barcode }, 1],
])('the search for "%s" with the filters %j finds %d products', async (q, filters, found) => {
  expect((await search({ q, filters })).found).toBe(found);
});

test('each page of results contains new products, in the requested order', async () => {
  const pages = await Promise.all(
    [1, 2].map((page) => search({ q: '*', page, size: 20, sortBy: 'PRICE_DESC' })),
  );
  const documents = pages.flatMap(({ hits }) => hits.map(({ document }) => document));
  const prices = documents.map(({ displayPrice }) => displayPrice);
  // Two pages of 20 give 40 different ids only if no product is repeated. The prices are compared
  // across both pages, so the step from one page to the next is checked too.
  expect(new Set(documents.map(({ productId }) => productId)).size).toBe(40);
  expect(prices).toEqual([...prices].sort((a, b) => b - a));
});

// The hits are limited to the chosen brand, but the brand facet still lists another one. The price
// facet ignores only the price filter, so its 259 and 449 are the limits within the chosen brand.
test('after a brand is chosen, the other brands can still be chosen', async () => {
  const { facet_counts, titles } = await search({ q: 'oil', filters: { brandEn: ['Solvira'] } });
  const facet = (name: string) => facet_counts.find(({ field_name }) => field_name === name);
  expect(titles).toHaveLength(2);
  expect(facet('brandEn')?.counts.map(({ value }) => value)).toContain('Tovak Select');
  expect(facet('displayPrice')?.stats).toMatchObject({ min: 259, max: 449 });
});

test.each(['en', 'th'])('every trending search in the language "%s" finds products', async (language) => {
  const reply = await answerInProcess(`${ORIGIN}/analytics/api/v1/trending-keywords?language=${language}`);
  const {
    topKeywords,
    topBrands,
  }: Record<'topKeywords' | 'topBrands', { query?: string; brand?: string }[]> = await reply.json();
  const results = await Promise.all(
    [...topKeywords, ...topBrands].map(({ query, brand }) => search({ q: query ?? brand })),
  );
  // Keeps the next check from passing on empty lists. The eight trending words alone are not
  // enough, so at least three brands must be there as well.
  expect(results.length).toBeGreaterThan(10);
  expect(results.filter(({ found }) => found === 0)).toEqual([]);
});

// Without a brand in the query, `boostedCategory` is the department of the best match, here the
// same as that of product 31102.
test('a department is listed first only on request, and not if the customer chose another order', async () => {
  const boosted = async (query: SearchQuery) =>
    (await search({ q: 'rice', ...query })).request_params.boostedCategory;
  expect(await boosted({ autocategorise: true })).toBe(findProduct('31102')?.categories[0]?.slug);
  expect(await boosted({})).toBeUndefined();
  expect(await boosted({ autocategorise: true, sortBy: 'PRICE_ASC' })).toBeUndefined();
});

test.each(['ric', 'ข้าว', 'fresh m'])(
  'every suggestion for "%s" finds products, also in the suggested category',
  async (typed) => {
    const suggestions = suggestQueries(typed);
    expect(suggestions.length).toBeGreaterThan(0);
    for (const { document, highlight } of suggestions) {
      expect(highlight.snippet.replace(`<mark>${typed}</mark>`, typed)).toBe(document.query);
      // Drops "all-products", which each suggestion carries, so that the category alone is tested.
      // Alcohol is allowed because suggestions are made without that filter.
      const filters = { collections: document.collections.slice(1), allowAlcohol: true };
      expect((await search({ q: document.query, filters })).found).toBeGreaterThan(0);
    }
  },
);
