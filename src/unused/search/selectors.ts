// Unused. Instead, screens use `features/search/selectors`.
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { FiltersBlackList } from '@/features/search/constants';
import {
  getFiltersParamsV2Selector,
  getFiltersSelector,
  searchResultSelector,
} from '@/features/search/selectors';

export const getErrorSelector = (state: RootState) => state.search.data.error;
export const subCategoryCollectionSelector = (state: RootState) => state.search.data.subCategoryCollection;
export const searchLoaderSelector = (state: RootState) => state.search.data.searchLoader;
export const newSearchRequestSelector = (state: RootState) => state.search.data.newSearchRequest;
export const autoCategoriseValue = (state: RootState) => state.search.data.autoCategorise;
export const autoCorrectValue = (state: RootState) => state.search.data.autoCorrect;
export const getMultiListSearchResult = (state: RootState) => state.search.data.multiListSearchResult;
export const getIsMultiListSearch = (state: RootState) => state.search.data.isMultiListSearch;
export const currentPageSelector = (state: RootState) => state.search.data.currentPage;
export const focusableSearchInputSelector = (state: RootState) => state.search.data.focusableSearchInput;
export const getCategorySlugSelector = (state: RootState) => state.search.data.categorySlug;
export const getIsSubmittedSearchSelector = (state: RootState) => state.search.data.isSubmittedSearch;
export const getSearchContainerBackBtn = (state: RootState) => state.search.data.searchContainerBackBtn;
export const getIsQuerySuggestion = (state: RootState) => state.search.data.isQuerySuggestion;
export const getIsCallSearchPerformSelector = (state: RootState) => state.search.data.isCallSearchPerform;
const requestParams = (state: RootState) => searchResultSelector(state)?.request_params;

export const getAutocorrectedQuerySelector = (state: RootState) =>
  requestParams(state)?.autocorrectedQuery ?? '';

export const getBoostedCategorySelector = (state: RootState) => requestParams(state)?.boostedCategory ?? '';
export const getBoostedBrandSelector = (state: RootState) => requestParams(state)?.boostedBrand ?? '';
export const getCuratedHits = (state: RootState) => searchResultSelector(state)?.curatedHits;
export const getBarCodeFilter = (state: RootState) => getFiltersParamsV2Selector(state)?.barcode;

export const getCategoryFromFilterSelector = (state: RootState) =>
  getFiltersParamsV2Selector(state)?.category;

export const getBlackListFilterSelector = createSelector(getFiltersSelector, (filters) =>
  filters.filter(({ attribute }) => !FiltersBlackList.includes(attribute)),
);
