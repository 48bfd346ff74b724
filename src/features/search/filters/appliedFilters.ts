import { compareTexts } from '@/core/compareTexts';
import {
  FILTER_ATTRIBUTES as ATTRIBUTES,
  REFINEMENT_VALUES,
  SEARCHABLE_ATTRIBUTES,
  SHOW_ALL,
} from '../constants';
import type { AppliedFilter, SearchFilters } from '../types';

export const valuesOf = (filters: readonly AppliedFilter[], attribute: string) =>
  filters.find((filter) => filter.attribute === attribute)?.values ?? [];

export const without = (filters: readonly AppliedFilter[], ...attributes: string[]) =>
  filters.filter(({ attribute }) => !attributes.includes(attribute));

/** Brands have a separate attribute for each language. */
export const BRAND_ATTRIBUTES: string[] = [ATTRIBUTES.BRANDS, ATTRIBUTES.BRAND_EN];

/**
 * Replaces the values of an attribute and moves the attribute to the end. New brands also replace brands that were chosen in
 * another language.
 */
export const withValues = (filters: readonly AppliedFilter[], attribute: string, values: string[]) => [
  ...without(filters, ...(BRAND_ATTRIBUTES.includes(attribute) ? BRAND_ATTRIBUTES : [attribute])),
  { attribute, values },
];

const STORE_ATTRIBUTES: string[] = [
  SEARCHABLE_ATTRIBUTES.STORE,
  ATTRIBUTES.STORE_CODE,
  ATTRIBUTES.STORE_CODES,
];

export const isStoreEntry = ({ attribute }: AppliedFilter) => STORE_ATTRIBUTES.includes(attribute);

export const nonEmpty = (filters: readonly AppliedFilter[]) =>
  filters.filter(({ values }) => values?.length > 0);

export const parentPathOf = (path: string) => path.slice(0, Math.max(0, path.lastIndexOf('/')));

/** Removes a category from the filter if one of its children is chosen. */
export const withoutParentCategories = (filters: readonly AppliedFilter[]) =>
  filters.map((filter) => {
    if (filter.attribute !== ATTRIBUTES.DEEP_CATEGORIES) return filter;
    const parents = filter.values.map(parentPathOf);
    return { ...filter, values: filter.values.filter((path) => !parents.includes(path)) };
  });

function priceRangeOf([range = '']: string[]) {
  const [from = 0, to = 0] = range.split('TO').map(Number);
  return range === SHOW_ALL ? undefined : { from, to };
}

const list = (values: string[]) => (values.length > 0 ? values : undefined);
const always = (values: string[]) => values;
const first = (values: string[]) => values[0];
const whenFirstIs = (wanted: string) => (values: string[]) => values[0] === wanted || undefined;
const unlessFalse = (values: string[]) => values[0] !== 'false';

/**
 * For each attribute: its name in a search request, and a function that converts its values. If the function returns undefined,
 * the request does not contain the filter.
 */
const PARAMETERS = new Map<string, [keyof SearchFilters, (values: string[]) => unknown]>([
  [ATTRIBUTES.BRANDS, [ATTRIBUTES.BRANDS_FILTER, list]],
  [ATTRIBUTES.BRAND_EN, [ATTRIBUTES.BRAND_EN_FILTER, list]],
  [ATTRIBUTES.COLLECTIONS, [ATTRIBUTES.COLLECTIONS, list]],
  [ATTRIBUTES.COLLECTIONS_IDS, [ATTRIBUTES.COLLECTIONS_IDS, list]],
  [ATTRIBUTES.PRICE_RANGE, [ATTRIBUTES.PRICE_RANGE_FILTER, priceRangeOf]],
  [ATTRIBUTES.AVAILABILITY, [ATTRIBUTES.AVAILABILITY_FILTER, whenFirstIs(REFINEMENT_VALUES.IN_STOCK)]],
  [ATTRIBUTES.HAS_PROMOTIONS, [ATTRIBUTES.HAS_PROMOTIONS, whenFirstIs(REFINEMENT_VALUES.FLAT_DISCOUNT)]],
  [ATTRIBUTES.STORE_CODE, [ATTRIBUTES.STORE_CODE, (values) => values[0] ?? '']],
  [ATTRIBUTES.STORE_CODES, [ATTRIBUTES.STORE_CODES, always]],
  [ATTRIBUTES.BAR_CODE, [ATTRIBUTES.BAR_CODE, first]],
  [ATTRIBUTES.SELLER, [ATTRIBUTES.SELLER, first]],
  [ATTRIBUTES.CATEGORY, [ATTRIBUTES.CATEGORY, always]],
  [ATTRIBUTES.DEEP_CATEGORIES, [ATTRIBUTES.CATEGORY, always]],
  [ATTRIBUTES.DELIVERY_24_HR, [ATTRIBUTES.DELIVERY_24_HR, (values) => Boolean(values[0])]],
  [ATTRIBUTES.IS_IN_STORE, [ATTRIBUTES.IS_IN_STORE, unlessFalse]],
  [ATTRIBUTES.IS_TOVAK_QOR, [ATTRIBUTES.IS_TOVAK_QOR, unlessFalse]],
]);

export const parameterKeyOf = (attribute: string) => PARAMETERS.get(attribute)?.[0];

/** Converts the filters to the format of the search service. */
export const toFilterParams = (filters: readonly AppliedFilter[]): SearchFilters =>
  Object.fromEntries(
    filters.flatMap(({ attribute, values }) => {
      const [key, read] = PARAMETERS.get(attribute) ?? [];
      const value = values && read?.(values);
      return value === undefined ? [] : [[key, value]];
    }),
  );

const canonical = (params: SearchFilters) =>
  JSON.stringify(Object.entries(params).sort(([a], [b]) => compareTexts(a, b)));

export const isSameParams = (a: SearchFilters, b?: SearchFilters) => !!b && canonical(a) === canonical(b);
