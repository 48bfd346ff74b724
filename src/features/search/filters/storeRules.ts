import { DISPLAY_BY_QUICK_FILTER_FLAG, ENABLE_3P_OWNFLEET } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { CHANNELS_ATTRIBUTE, FILTER_ATTRIBUTES, FILTER_ATTRIBUTES_V2, SortBy } from '../constants';
import type { AppliedFilter, SearchFilters } from '../types';
import { valuesOf, without, withValues } from './appliedFilters';

const { STORE_CODE, STORE_CODES, IS_IN_STORE, IS_TOVAK_QOR } = FILTER_ATTRIBUTES;
const { ONLINE_ONLY_PRODUCTS, STORE_PRODUCTS, VIEW_ALL_PRODUCTS } = CHANNELS_ATTRIBUTE;

/** Filters that the app adds to a search request. The customer does not choose them. */
export const FiltersBlackListV3: string[] = [
  FILTER_ATTRIBUTES_V2.BAR_CODE_FILTER,
  FILTER_ATTRIBUTES_V2.SELLER_FILTER,
  FILTER_ATTRIBUTES_V2.STORE_CODES_FILTER,
  FILTER_ATTRIBUTES_V2.STORE_CODE_FILTER,
];

export const getStoreAttribute = () => (getFeatureToggle(ENABLE_3P_OWNFLEET) ? STORE_CODES : STORE_CODE);

export const getStoreFilter = (filters: readonly AppliedFilter[], storeCodes: string[]) =>
  withValues(filters, getStoreAttribute(), storeCodes);

export const isOnly3PZipcode = (storeCodes: readonly string[]) =>
  storeCodes.every((code) => code.includes('3P'));

const channelPair = (channel: string): AppliedFilter[] => [
  { attribute: IS_TOVAK_QOR, values: [String(channel !== STORE_PRODUCTS)] },
  { attribute: IS_IN_STORE, values: [String(channel !== ONLINE_ONLY_PRODUCTS)] },
];

function channelOf(filters: readonly AppliedFilter[]) {
  if (!valuesOf(filters, IS_IN_STORE).includes('true')) return ONLINE_ONLY_PRODUCTS;
  const inApp = valuesOf(filters, IS_TOVAK_QOR);
  if (inApp.includes('false')) return STORE_PRODUCTS;
  return inApp.includes('true') ? VIEW_ALL_PRODUCTS : ONLINE_ONLY_PRODUCTS;
}

/**
 * Converts the chosen channel (online, stores or both) to its two filters. Without a choice, the list keeps its current
 * channel.
 */
export function getQuickDisplayByFilter(
  chosen: AppliedFilter | undefined,
  filters: readonly AppliedFilter[],
) {
  const channel = Object.values(CHANNELS_ATTRIBUTE).find((value) => value === chosen?.values[0]);
  return [...without(filters, IS_IN_STORE, IS_TOVAK_QOR), ...channelPair(channel ?? channelOf(filters))];
}

/** Adds the current channel as the last filter, so that the sheet shows this channel as selected. */
export const updateDisplayByFilter = (filters: readonly AppliedFilter[]) => [
  ...filters,
  { attribute: IS_IN_STORE, values: [channelOf(filters)] },
];

export const validateDisplayByIsExist = (filters: AppliedFilter[]) =>
  filters.some(({ attribute }) => attribute === IS_IN_STORE)
    ? filters
    : [...filters, ...channelPair(ONLINE_ONLY_PRODUCTS)];

export const addDisplayFilterInRequest = (params: SearchFilters = {}): SearchFilters =>
  getFeatureToggle(DISPLAY_BY_QUICK_FILTER_FLAG)
    ? { ...params, isInStore: params.isInStore ?? false }
    : params;

/**
 * Keeps only the filters for the customer's stores. Returns them as request parameters (`filterParams`) and as a list
 * (`filters`). `isUnrefined` is true if the customer had chosen no filter and no sort order.
 */
export function resetLocalFilters(params: SearchFilters = {}, sortBy = SortBy.RELEVANCE) {
  const { storeCode, storeCodes } = params;
  const filterParams: SearchFilters = { ...(storeCode && { storeCode }), ...(storeCodes && { storeCodes }) };
  return {
    isUnrefined:
      sortBy === SortBy.RELEVANCE && Object.keys(params).every((key) => FiltersBlackListV3.includes(key)),
    filterParams,
    filters: Object.entries(filterParams).map(([attribute, codes]) => ({
      attribute,
      values: [codes].flat() as string[],
    })),
  };
}

/**
 * Whether the reply to a search with these filters contains all filter choices. After the customer has filtered a list, replies
 * contain only the remaining choices.
 */
export function shouldReturnFacets(params: SearchFilters = {}, isGlobalSearch: boolean) {
  const { length } = Object.keys(params);
  if (length !== 2) return length === 1;
  if (params.collections || params.collectionIds)
    return Boolean(storeFacade.getState()?.search.data.subCategoryCollection);
  return Boolean((params.category && !isGlobalSearch) || params.barcode || params.seller);
}
