import { DISPLAY_BY_QUICK_FILTER_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { LOCALE, type Locale } from '@/localisation/language';
import { currentLanguage, type TextKey } from '@/localisation/translator';
import { FILTER_ATTRIBUTES as ATTRIBUTES, CHANNELS_ATTRIBUTE, SortBy } from '../constants';
import type { SearchFacet, SearchResponse } from '../types';

// Components must pass the language and the flags to the functions in this file. Without these arguments, the React compiler
// caches the first result, which is wrong after the language or a flag changes.

export type FilterOption = { title: TextKey; attributeId: string; multiSelection: boolean };
export type SortOption = { value: SortBy; label: TextKey };
export type QuickFilterOption = {
  title: TextKey | 'Personalised';
  attributeId: string;
  /** Whether the chip is shown as selected. */
  enable: boolean;
  accessibilityId: string;
  accessibilityIdSelected: string;
};

export const getBrandMode = (language = currentLanguage()) =>
  language === LOCALE.EN ? ATTRIBUTES.BRAND_EN : ATTRIBUTES.BRANDS;

const SECTIONS: FilterOption[] = [
  { title: 'search.label.sort', attributeId: ATTRIBUTES.SORT, multiSelection: false },
  { title: 'search.label.displayBy', attributeId: ATTRIBUTES.IS_IN_STORE, multiSelection: false },
  { title: 'search.label.subCategory', attributeId: ATTRIBUTES.DEEP_CATEGORIES, multiSelection: true },
  { title: 'search.label.price', attributeId: ATTRIBUTES.PRICE_RANGE, multiSelection: false },
  { title: 'search.label.availability', attributeId: ATTRIBUTES.AVAILABILITY, multiSelection: false },
  { title: 'search.label.brand', attributeId: ATTRIBUTES.BRANDS, multiSelection: true },
  { title: 'search.label.promotions', attributeId: ATTRIBUTES.HAS_PROMOTIONS, multiSelection: false },
  { title: 'search.label.brand', attributeId: ATTRIBUTES.BRAND_EN, multiSelection: true },
];

export function getFilterOptionsV2(
  language = currentLanguage(),
  hasDisplayBy = getFeatureToggle(DISPLAY_BY_QUICK_FILTER_FLAG),
) {
  const otherBrand = language === LOCALE.EN ? ATTRIBUTES.BRANDS : ATTRIBUTES.BRAND_EN;
  return SECTIONS.filter(
    ({ attributeId }) =>
      attributeId !== otherBrand && (hasDisplayBy || attributeId !== ATTRIBUTES.IS_IN_STORE),
  );
}

export const getSortOptionsV2 = (): SortOption[] => [
  { value: SortBy.RELEVANCE, label: 'search.label.relevance' },
  { value: SortBy.PRICE_ASC, label: 'search.label.priceLowToHigh' },
  { value: SortBy.PRICE_DESC, label: 'search.label.priceHighToLow' },
  { value: SortBy.PROMOTIONS, label: 'search.label.promotions' },
  { value: SortBy.RECENTLY_ADDED, label: 'search.label.newProductsFirst' },
];

export const getSortValue = (sortBy: SortBy): TextKey | '' =>
  (sortBy !== SortBy.RELEVANCE && getSortOptionsV2().find(({ value }) => value === sortBy)?.label) || '';

export const isPriceSort = (sortBy: SortBy) => sortBy === SortBy.PRICE_ASC || sortBy === SortBy.PRICE_DESC;

const chip = (title: TextKey, attributeId: string, accessibilityId: string): QuickFilterOption => ({
  title,
  attributeId,
  enable: false,
  accessibilityId,
  accessibilityIdSelected: `${accessibilityId}_selected`,
});

const PERSONALISED_CHIP: QuickFilterOption = {
  title: 'Personalised',
  attributeId: ATTRIBUTES.PERSONALISED,
  enable: true,
  accessibilityId: 'personalise',
  accessibilityIdSelected: 'personalised_selected',
};

export const getQuickFilterOptionsV1 = (language?: Locale) => [
  chip('search.label.filterAndSort', ATTRIBUTES.FILTER_AND_SORT, 'quick_filter_sort'),
  chip('search.label.sameDay', ATTRIBUTES.DELIVERY_24_HR, 'quick_filter_24hr_Delivery'),
  chip('search.label.displayBy', ATTRIBUTES.IS_IN_STORE, 'quick_filter_display_by'),
  chip('search.label.price', ATTRIBUTES.QUICK_FILTER_PRICE, 'quick_filter_price_sort'),
  chip('search.label.brand', getBrandMode(language), 'quick_filter_brand'),
  chip('search.label.inStock', ATTRIBUTES.AVAILABILITY, 'quick_filter_instock'),
];

export const getQuickFilterOptionsV2 = (withoutSameDay = false, language?: Locale) =>
  getQuickFilterOptionsV1(language).filter(
    ({ attributeId }) =>
      attributeId !== ATTRIBUTES.IS_IN_STORE &&
      !(withoutSameDay && attributeId === ATTRIBUTES.DELIVERY_24_HR),
  );

/**
 * The filter chips for personalised lists. The "Personalised" chip is missing if the customer has switched it on, but the
 * service could not personalise the results.
 */
export const getQuickFilterPesonalisedOptionsV2 = (
  isPersonalised = true,
  isSwitchedOn = true,
  withoutSameDay = false,
  language?: Locale,
) => [
  ...(isPersonalised || !isSwitchedOn ? [PERSONALISED_CHIP] : []),
  ...getQuickFilterOptionsV2(withoutSameDay, language),
];

export const getQuickFilterChannelsDisplayBy = (): SearchFacet[] => [
  {
    attribute: ATTRIBUTES.IS_IN_STORE,
    stats: { min: 0, max: 0, avg: 0, sum: 0 },
    items: [
      { label: 'search.label.onlineOnlyProducts', value: CHANNELS_ATTRIBUTE.ONLINE_ONLY_PRODUCTS, count: 0 },
      { label: 'search.label.storeProducts', value: CHANNELS_ATTRIBUTE.STORE_PRODUCTS, count: 0 },
      { label: 'search.label.viewAllProducts', value: CHANNELS_ATTRIBUTE.VIEW_ALL_PRODUCTS, count: 0 },
    ],
  },
];

export const parseFacets = (reply?: SearchResponse): SearchFacet[] =>
  (reply?.facet_counts ?? []).map(({ field_name, counts, stats }) => ({
    attribute: field_name,
    items: (counts ?? []).map(({ value, count }) => ({ label: value, count, value })),
    stats: { min: stats?.min || 0, max: stats?.max || 0, avg: stats?.avg || 0, sum: stats?.sum || 0 },
  }));

export const facetOf = (facets: readonly SearchFacet[], attribute: string) =>
  facets.find((facet) => facet.attribute === attribute);
