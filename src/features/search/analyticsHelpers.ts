import { CONTENT_TYPES, CURRENCY_CODES } from '@/configuration/appConstants';
import { storeFacade } from '@/core/storeFacade';
import { Routes } from '@/navigation/routes';
import { getProductIdQty } from '@/tracking/getProductIdQty';
import type { TrackedProduct } from '@/tracking/types';
import { PAGE_NAME } from './constants';
import {
  getAutocorrectedQuerySelector,
  getBoostedBrandSelector,
  getBoostedCategorySelector,
} from './selectors';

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

function correctionOutcome(isSwitchedOn: boolean | undefined, correction: string) {
  if (!isSwitchedOn) return 'false';
  return correction ? 'true' : '';
}

/** The text of the search behind a page, and the event properties that say how it was corrected. For handlers. */
export function searchContextOf(currentPage?: string) {
  const state = storeFacade.getState();
  if (!state || !isSearchPage(currentPage)) return { searchValue: '', properties: NO_SEARCH };

  const {
    searchValue = '',
    autoCorrect,
    autoCategorise,
    isGlobalSearch,
    startLoadingTime,
  } = state.search.data;
  const corrected = getAutocorrectedQuerySelector(state);
  const category = isGlobalSearch ? getBoostedCategorySelector(state) : '';
  const boostedBrand = getBoostedBrandSelector(state);
  const properties = {
    autocorrectedQuery: corrected === searchValue ? '' : corrected,
    isAutoCorrection: correctionOutcome(autoCorrect, corrected),
    isAutocategorisation: isGlobalSearch ? correctionOutcome(autoCategorise, category) : '',
    autoCategorisedCategory: category,
    boostedBrand,
    isAutocategorisedOrBrandBoosted: boostedBrand || category ? 'Yes' : 'No',
    loadingTime: startLoadingTime ? getTimeDuration(startLoadingTime) : null,
  };
  return { searchValue, properties };
}
