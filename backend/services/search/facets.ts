/*
 * Counts how many products of a search have each value of each filter. `facetsOf` gets the matches
 * before filtering and filters them again for each entry of `FACETS`, with the entry's
 * `ownFilters` laid over the customer's choices. The values that remain become the counts and, if
 * they are numbers, the statistics.
 */
import { isReduced } from '../../data/catalogue/collections';
import type { Product } from '../../data/catalogue/types';
import { deepestShown } from '../content/categoryTree';
import { type Filters, passes, stockFor } from './filters';

type Facet = [
  field: string,
  ownFilters: Filters,
  valueFor: (product: Product, filters: Filters) => string | number,
];

/**
 * Clears both brand filters for both brand facets. `passes` requires both, so a remaining `brands`
 * would limit the values of `brandEn` too.
 */
const ANY_BRAND = { brands: [], brandEn: [] };

/**
 * The filters that a search offers, with the number of products for each value. When a filter's values are counted, the filter
 * itself is ignored, so that the customer can still choose its other values.
 */
const FACETS: Facet[] = [
  ['brand', ANY_BRAND, ({ brand }) => brand.name.th],
  ['brandEn', ANY_BRAND, ({ brand }) => brand.name.en],
  ['deepestCategory', {}, ({ categories }) => deepestShown(categories)?.slug ?? ''],
  ['displayPrice', { priceRange: undefined }, ({ price }) => price],
  ['inStock', { availability: false }, (product, filters) => String(stockFor(product, filters).quantity > 0)],
  ['hasPromotions', { hasPromotions: false }, (product) => String(isReduced(product))],
];

/**
 * Text values give `{}`. The early return also matters because `reduce` without a start value
 * throws on an empty array. Prices 259 and 449 give sum 708 and avg 354.
 */
function statsOf(values: (string | number)[]) {
  const numbers = values.filter((value) => typeof value === 'number');
  if (numbers.length === 0) return {};
  const sum = numbers.reduce((total, number) => total + number);
  return { min: Math.min(...numbers), max: Math.max(...numbers), sum, avg: sum / numbers.length };
}

export const facetsOf = (matches: Product[], filters: Filters) =>
  FACETS.map(([field_name, ownFilters, valueFor]) => {
    const values = matches
      .filter((product) => passes(product, { ...filters, ...ownFilters }))
      .map((product) => valueFor(product, filters));
    const counts = [...new Set(values)]
      .map((value) => ({ value: String(value), count: values.filter((each) => each === value).length }))
      .sort((a, b) => b.count - a.count);
    return { field_name, counts, stats: statsOf(values) };
  });
