/*
 * Turns a search query into one page of results with its facets. `match` finds products by their
 * text, `passes` removes those that the filters exclude, and a sort key orders the rest before the
 * page is cut out. `found`, the hits and the curated hits come from the filtered list, but the
 * facets are counted from the unfiltered matches, because each facet applies the filters in its
 * own way.
 */
import { randomUUID } from 'node:crypto';
import { collectionsOf } from '../../data/catalogue/collections';
import type { Product } from '../../data/catalogue/types';
import { productImageUrls } from '../../pictures/addresses';
import { sellerLabelOf } from '../products/present';
import { facetsOf } from './facets';
import { type Filters, passes, stockFor } from './filters';
import { corrected, matchesOf } from './matching';
import { boostOf, isPersonalPick } from './ranking';

export type SearchQuery = {
  q?: string;
  page?: number;
  size?: number;
  filters?: Filters;
  sortBy?: string;
  autocorrect?: boolean;
  autocategorise?: boolean;
  includeCurations?: boolean;
  personalise?: boolean;
};

const CURATED_LIMIT = 10;

/** The value by which each sort option sorts the products, lowest first. Products with equal values are sorted by relevance. */
const SORT_KEYS = new Map<string | undefined, (product: Product) => number>([
  ['PRICE_ASC', ({ price }) => price],
  ['PRICE_DESC', ({ price }) => -price],
  ['PROMOTIONS', ({ price, originPrice }) => price / originPrice],
  ['RECENTLY_ADDED', ({ traits }) => (traits.has('new') ? 0 : 1)],
]);

/** Finds the products for a query. If there are none, searches again with corrected spelling. */
function match(q: string, mayCorrect?: boolean) {
  const matches = matchesOf(q);
  if (matches.length > 0 || !mayCorrect) return { matches };
  // The corrected text is reported only if it finds something. "chikcen" becomes "chicken"; if
  // that found nothing either, the reply would keep the customer's own text.
  const autocorrectedQuery = corrected(q);
  const meant = matchesOf(autocorrectedQuery);
  return meant.length > 0 ? { matches: meant, autocorrectedQuery } : { matches };
}

/**
 * The store code comes from the stock that was found, not from the filter, and the quantity
 * belongs to the same lookup.
 */
function documentOf(product: Product, filters: Filters, origin: string) {
  const { storeCode, quantity } = stockFor(product, filters);
  return {
    id: product.variantId,
    productId: product.id,
    tovakId: product.sku,
    sku: product.sku,
    title: product.title.th,
    titleEn: product.title.en,
    brand: product.brand.name.th,
    brandEn: product.brand.name.en,
    displayPrice: product.price,
    originalPrice: product.originPrice,
    priceUnit: 'THB',
    images: productImageUrls(product, origin),
    collectionIds: collectionsOf(product).map(({ id }) => id),
    inventoryQuantity: quantity,
    seller: sellerLabelOf(product),
    storeCode,
  };
}

export function searchProducts(query: SearchQuery, origin: string, isSignedIn: boolean) {
  const { q = '*', page = 1, size = 20, filters = {} } = query;
  const { matches, autocorrectedQuery } = match(q, query.autocorrect);
  const offered = matches.filter((product) => passes(product, filters));
  const chosenOrder = SORT_KEYS.get(query.sortBy);
  // Must run before the sort below: `offered` is still in order of relevance here, and `boostOf`
  // takes the department of its first product. A chosen sort order turns the boost off, and `{}`
  // then leaves all three names undefined.
  const { isBoosted, boostedCategory, boostedBrand } =
    (query.autocategorise && !chosenOrder && boostOf(autocorrectedQuery ?? q, offered)) || {};
  const personalised = isSignedIn && query.personalise === true;
  // Lowest first. The steps 4, 2 and 1 keep the criteria from outweighing each other: a product in
  // stock with no other advantage gets 0 + 2 + 1 = 3 and still comes before a boosted personal
  // pick without stock, which gets 4.
  const rank = (product: Product) =>
    (stockFor(product, filters).quantity > 0 ? 0 : 4) +
    (isBoosted?.(product) ? 0 : 2) +
    (personalised && isPersonalPick(product) ? 0 : 1);
  const sortKey = chosenOrder ?? rank;
  // Sorts in place, which leaves `matches` alone because `filter` made a new array. The sort is
  // stable, so equal keys keep their order of relevance.
  const found = offered.sort((a, b) => sortKey(a) - sortKey(b));
  // Taken from all the products found, not just from this page, so a product can be in both lists.
  const curated = query.includeCurations
    ? found.filter(({ traits }) => traits.has('sponsored') || traits.has('best'))
    : [];
  const hit = (product: Product, curated: boolean) => ({
    document: documentOf(product, filters, origin),
    curated,
  });
  return {
    requestId: randomUUID(),
    request_params: {
      q: autocorrectedQuery ?? q.toLowerCase(),
      autocorrectedQuery,
      personalised,
      boostedCategory,
      boostedBrand,
    },
    found: found.length,
    page,
    hits: found.slice((page - 1) * size, page * size).map((product) => hit(product, false)),
    curatedHits: curated
      .slice(0, CURATED_LIMIT)
      .map((product) => hit(product, product.traits.has('sponsored'))),
    facet_counts: facetsOf(matches, filters),
  };
}
