import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { CURRENCY_CODES } from '@/configuration/constants/values';
import { RE_ARRANGE_SUBCATEGORY_FILTER } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { formatPriceWithCurrency } from '@/core/money';
import { findCategoryAndTierOneLayoutByKeyValue } from '@/features/catalogue/categoryUtils';
import {
  FILTER_ATTRIBUTES as ATTRIBUTES,
  HIDDEN_FACET_PREFIX,
  REFINEMENT_VALUES,
  SHOW_ALL,
} from '../constants';
import type { AppliedFilter, FacetStats, SearchFacet } from '../types';
import { parentPathOf, valuesOf } from './appliedFilters';

/** A value that the customer can choose for a filter. `label` is either a text to show or a translation key. */
export type Choice = SearchFacet['items'][number];
export type CategoryFilterItem = Choice & { items: Choice[] };

const PRICE_STEP = 500;
const PRICE_CAP = 5000;

const defaultRefinementV2: Choice = { count: 0, label: 'search.label.showAll', value: SHOW_ALL };
export const defaultRefinement = { ...defaultRefinementV2, isRefined: false };
const IN_STOCK: Choice = { count: 0, label: 'search.label.inStockOnly', value: REFINEMENT_VALUES.IN_STOCK };
const DISCOUNTED: Choice = {
  count: 0,
  label: 'search.label.flatDiscount',
  value: REFINEMENT_VALUES.FLAT_DISCOUNT,
};

export const isHiddenFacet = (value: string) => HIDDEN_FACET_PREFIX.some((hidden) => value.includes(hidden));

export function formatPricing(range: string) {
  const bounds = range.split('TO').map((bound) => formatPriceWithCurrency(Number(bound), CURRENCY_CODES.THB));
  return bounds.length > 1 ? bounds.join(' - ') : `${bounds[0]}+`;
}

function bucketFrom(from: number): Choice {
  const value = `${from} TO ${from + PRICE_STEP}`;
  return { count: 0, value, label: formatPricing(value) };
}

function transformPricingRefinementsV2(items: readonly Choice[], { min, max }: FacetStats) {
  if (items.length === 0) return [];
  const boundBelow = (price: number) => Math.floor(Math.min(price, PRICE_CAP) / PRICE_STEP) * PRICE_STEP;
  const [first, last] = [boundBelow(min), boundBelow(max)];
  if (last === 0) return [bucketFrom(0)];

  const open = { count: 0, value: `${last} TO ${max}`, label: formatPricing(String(last)) };
  if (items.length === 1) return [last < PRICE_CAP ? bucketFrom(last) : open];
  const closed = Array.from({ length: (last - first) / PRICE_STEP }, (_, step) =>
    bucketFrom(first + step * PRICE_STEP),
  );
  return [defaultRefinementV2, ...closed, open];
}

export function transformRefinementsV2(attribute: string, items: Choice[] = [], facet?: SearchFacet) {
  switch (attribute) {
    case ATTRIBUTES.COLLECTIONS:
    case ATTRIBUTES.COLLECTIONS_IDS:
      return items.filter(({ value }) => !isHiddenFacet(value));
    case ATTRIBUTES.BRAND_EN:
      return items.filter(({ label }) => label !== '');
    case ATTRIBUTES.PRICE_RANGE:
      return facet ? transformPricingRefinementsV2(items, facet.stats) : [];
    case ATTRIBUTES.AVAILABILITY:
      return [defaultRefinement, IN_STOCK];
    case ATTRIBUTES.HAS_PROMOTIONS:
      return [defaultRefinement, DISCOUNTED];
    default:
      return items;
  }
}

/** A short summary of the values chosen for a filter: a price range, a translation key or the number of values. */
export function getFilterSummaryV2(filters: readonly AppliedFilter[], attribute: string) {
  const values = valuesOf(filters, attribute);
  const [first] = values;
  if (first === undefined) return '';
  switch (attribute) {
    case ATTRIBUTES.PRICE_RANGE:
      return first === SHOW_ALL ? '' : formatPricing(first);
    case ATTRIBUTES.HAS_PROMOTIONS:
      return first === DISCOUNTED.value ? DISCOUNTED.label : '';
    case ATTRIBUTES.AVAILABILITY:
      return first === IN_STOCK.value ? IN_STOCK.label : '';
    case ATTRIBUTES.BRANDS:
    case ATTRIBUTES.BRAND_EN:
    case ATTRIBUTES.COLLECTIONS:
    case ATTRIBUTES.COLLECTIONS_IDS:
    case ATTRIBUTES.DEEP_CATEGORIES:
      return String(values.length);
    default:
      return '';
  }
}

export const getAutoCategorisedCategoryName = (categories: CategoriesContract[], slug: string) =>
  findCategoryAndTierOneLayoutByKeyValue('slug', slug, categories).targetedCategory?.title || slug;

/** The second-level categories, each with its third-level categories as `items`. */
export function getCategoriesFilter(
  boostedCategory: string | undefined,
  items: readonly Choice[],
  categories: CategoriesContract[],
  putsBoostedFirst = getFeatureToggle(RE_ARRANGE_SUBCATEGORY_FILTER),
) {
  const isBoosted = ({ value }: Choice) =>
    putsBoostedFirst && !!boostedCategory && value.toLowerCase().startsWith(`${boostedCategory}/`);
  const named = (value: string, count: number) => ({
    label: getAutoCategorisedCategoryName(categories, value),
    value,
    count,
  });

  const entries = new Map<string, CategoryFilterItem>();
  for (const { value, count } of [...items.filter(isBoosted), ...items.filter((item) => !isBoosted(item))]) {
    const depth = value.split('/').length;
    if (depth === 2 && !entries.has(value)) entries.set(value, { ...named(value, count), items: [] });
    if (depth !== 3) continue;
    const parent = parentPathOf(value);
    const children = [...(entries.get(parent)?.items ?? []), named(value, count)];
    entries.set(parent, {
      ...named(
        parent,
        children.reduce((sum, child) => sum + child.count, 0),
      ),
      items: children,
    });
  }
  return [...entries.values()];
}
