import { CONTENT_TYPES, CURRENCY_CODES } from '@/configuration/constants/values';
import { storeFacade } from '@/core/storeFacade';
import { Routes } from '@/navigation/routes';
import { getProductIdQty } from '@/tracking/getProductIdQty';
import type { TrackedProduct } from '@/tracking/types';
import { FILTER_ATTRIBUTES, PAGE_NAME, REFINEMENT_VALUES, SEARCH_PERFORM_SOURCE_EVENT } from './constants';
import type { AppliedFilter, SearchData, SearchFilters } from './types';

export const appsFlyerMarketingAnalytics = (product: TrackedProduct, quantity = 1) => ({
  value: product.displayPrice,
  af_price: product.displayPrice,
  af_content_type: CONTENT_TYPES.PRODUCT,
  af_currency: CURRENCY_CODES.THB,
  af_quantity: product.quantity || quantity,
  af_content: JSON.stringify([getProductIdQty(product, quantity)]),
});

export const getTimeDuration = (startTime: number) => Math.trunc((Date.now() - startTime) / 1000) || null;

const SEARCH_PAGES: readonly unknown[] = [
  Routes.Search,
  Routes.SubCategoryList,
  Routes.Collection,
  PAGE_NAME.AUTOCOMPLETE_PAGE,
];

export const isSearchPage = (currentPage?: string) => SEARCH_PAGES.includes(currentPage);

const NO_SEARCH = {
  autocorrectedQuery: '',
  isAutoCorrection: '',
  isAutocategorisation: '',
  autoCategorisedCategory: '',
  boostedBrand: '',
  isAutocategorisedOrBrandBoosted: '',
  loadingTime: null,
};

export const getAutoCorrectedQuery = (query: string | undefined, corrected = '') =>
  corrected === query ? '' : corrected;

export function isAutoCorrection(isSwitchedOn: boolean | undefined, correction?: string) {
  if (!isSwitchedOn) return 'false';
  return correction ? 'true' : '';
}

export const isAutoCategorisation = (
  isSwitchedOn: boolean,
  category: string | undefined,
  isGlobal: boolean,
) => (isGlobal ? isAutoCorrection(isSwitchedOn, category) : '');

export const getAutoCategorisedCategoryValue = (category: string | undefined, isGlobal: boolean) =>
  (isGlobal && category) || '';

export const getBoostedBrandValue = (brand?: string) => brand ?? '';

export const isAutocategorisedOrBoostedBrand = (
  category: string | undefined,
  isGlobal: boolean,
  brand?: string,
) => (brand || (isGlobal && category) ? 'Yes' : 'No');

type Circumstances = Pick<
  SearchData,
  'autoCorrect' | 'autoCategorise' | 'isGlobalSearch' | 'startLoadingTime' | 'result'
>;

/** Event properties for analytics: how the service changed the search, and how many seconds ago the search started. */
export function correctionProperties(
  query: string | undefined,
  { autoCorrect, autoCategorise, isGlobalSearch, startLoadingTime, result }: Circumstances,
) {
  const { autocorrectedQuery, boostedCategory, boostedBrand } = result?.request_params ?? {};
  return {
    autocorrectedQuery: getAutoCorrectedQuery(query, autocorrectedQuery ?? ''),
    isAutoCorrection: isAutoCorrection(autoCorrect, autocorrectedQuery),
    isAutocategorisation: isAutoCategorisation(autoCategorise, boostedCategory, isGlobalSearch),
    autoCategorisedCategory: getAutoCategorisedCategoryValue(boostedCategory, isGlobalSearch),
    boostedBrand: getBoostedBrandValue(boostedBrand),
    isAutocategorisedOrBrandBoosted: isAutocategorisedOrBoostedBrand(
      boostedCategory,
      isGlobalSearch,
      boostedBrand,
    ),
    loadingTime: startLoadingTime ? getTimeDuration(startLoadingTime) : null,
  };
}

/**
 * The text of the current search, and event properties that tell how the service corrected the text. Both are empty if
 * `currentPage` is not a search page. The function reads the Redux store directly, so call it in event handlers, not while
 * rendering.
 */
export function searchContextOf(currentPage?: string) {
  const data = storeFacade.getState()?.search.data;
  if (!data || !isSearchPage(currentPage)) return { searchValue: '', properties: NO_SEARCH };
  return { searchValue: data.searchValue ?? '', properties: correctionProperties(data.searchValue, data) };
}

function filterProperty({ attribute, values = [] }: AppliedFilter): [string, unknown] {
  switch (attribute) {
    case FILTER_ATTRIBUTES.AVAILABILITY:
      return [FILTER_ATTRIBUTES.AVAILABILITY_FILTER, values[0] === REFINEMENT_VALUES.IN_STOCK];
    case FILTER_ATTRIBUTES.PRICE_RANGE:
      return [FILTER_ATTRIBUTES.PRICE_RANGE_FILTER, values[0] ?? []];
    case FILTER_ATTRIBUTES.HAS_PROMOTIONS:
      return [attribute, values[0] === REFINEMENT_VALUES.FLAT_DISCOUNT];
    case FILTER_ATTRIBUTES.DEEP_CATEGORIES:
      return [FILTER_ATTRIBUTES.CATEGORY, values];
    default:
      return [attribute, values];
  }
}

export const getFilterDataForAnalytic = (filters: readonly AppliedFilter[]) =>
  Object.fromEntries(
    filters
      .map(filterProperty)
      .map(([name, value]) => [`filter${name.charAt(0).toUpperCase()}${name.slice(1)}`, value]),
  );

export function deliveryTypeAnalytic(
  isQuickFilter: boolean,
  isSameDayDelivery: boolean,
  filters?: SearchFilters,
) {
  if (!isQuickFilter || !filters?.delivery24Hr) return undefined;
  const { SAMEDAY, NEXTDAY } = SEARCH_PERFORM_SOURCE_EVENT;
  return { deliveryType: isSameDayDelivery ? SAMEDAY : NEXTDAY };
}
