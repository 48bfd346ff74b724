import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { FiltersBlackList } from './constants';
import type { SearchResponse } from './types';

export const selectSearchData = (state: RootState) => state.search.data;
export const getFacetsSelector = (state: RootState) => state.search.data.facetsV2;
export const selectSearchValue = (state: RootState) => state.search.data.searchValue;
export const searchValueSelector = selectSearchValue;
export const searchResultSelector = (state: RootState) => state.search.data.result;
/** @public */
export const getErrorSelector = (state: RootState) => state.search.data.error;
/** @public */
export const subCategoryCollectionSelector = (state: RootState) => state.search.data.subCategoryCollection;
export const globalSearchSelector = (state: RootState) => state.search.data.isGlobalSearch;
/** @public */
export const searchLoaderSelector = (state: RootState) => state.search.data.searchLoader;
/** @public */
export const newSearchRequestSelector = (state: RootState) => state.search.data.newSearchRequest;
export const getPaginationLoaderSelector = (state: RootState) => state.search.data.paginationLoder;
/** @public */
export const autoCategoriseValue = (state: RootState) => state.search.data.autoCategorise;
/** @public */
export const autoCorrectValue = (state: RootState) => state.search.data.autoCorrect;
export const getMultiListSelectedQuery = (state: RootState) => state.search.data.multiListSelectecQuery;
export const getMultiListSearchResult = (state: RootState) => state.search.data.multiListSearchResult;
/** @public */
export const getIsMultiListSearch = (state: RootState) => state.search.data.isMultiListSearch;
/** @public */
export const isFocusSearchSelector = (state: RootState) => state.search.data.isFocusSearch;
/** @public */
export const currentPageSelector = (state: RootState) => state.search.data.currentPage;
/** @public */
export const focusableSearchInputSelector = (state: RootState) => state.search.data.focusableSearchInput;
/** @public */
export const getCategorySlugSelector = (state: RootState) => state.search.data.categorySlug;
export const getCategoryNameSelector = (state: RootState) => state.search.data.categoryName;
export const getCategoryTierSourceEventSelector = (state: RootState) =>
  state.search.data.categoryTierSourceEvent;
export const getSortBySelector = (state: RootState) => state.search.data.sortByV2;
export const getFiltersSelector = (state: RootState) => state.search.data.filters;
export const getFiltersParamsV2Selector = (state: RootState) => state.search.data.filterParamsV2;
export const getOutOfStockSelector = (state: RootState) => state.search.data.outOfStockProducts;
/** @public */
export const getIsSubmittedSearchSelector = (state: RootState) => state.search.data.isSubmittedSearch;
/** @public */
export const getSearchContainerBackBtn = (state: RootState) => state.search.data.searchContainerBackBtn;
/** @public */
export const getIsQuerySuggestion = (state: RootState) => state.search.data.isQuerySuggestion;
export const getStartLoadingTime = (state: RootState) => state.search.data.startLoadingTime;
/** @public */
export const getIsCallSearchPerformSelector = (state: RootState) => state.search.data.isCallSearchPerform;
export const hasCameraPermissionValue = (state: RootState) => state.search.data.hasCameraPermission;

const requestParams = (state: RootState) => searchResultSelector(state)?.request_params;
/** @public */
export const getAutocorrectedQuerySelector = (state: RootState) =>
  requestParams(state)?.autocorrectedQuery ?? '';
/** @public */
export const getBoostedCategorySelector = (state: RootState) => requestParams(state)?.boostedCategory ?? '';
/** @public */
export const getBoostedBrandSelector = (state: RootState) => requestParams(state)?.boostedBrand ?? '';
export const getNumberResultFoundSelector = (state: RootState) => searchResultSelector(state)?.found ?? 0;
/** @public */
export const getCuratedHits = (state: RootState) => searchResultSelector(state)?.curatedHits;

export const getCollectionNameSelector = (state: RootState) => getFiltersParamsV2Selector(state)?.collections;
/** @public */
export const getBarCodeFilter = (state: RootState) => getFiltersParamsV2Selector(state)?.barcode;
/** @public */
export const getCategoryFromFilterSelector = (state: RootState) =>
  getFiltersParamsV2Selector(state)?.category;
export const getSellerNameSelector = (state: RootState) => getFiltersParamsV2Selector(state)?.seller;

export const getSearchHistorySelector = (state: RootState) => state.search.searchHistory;
export const getSearchHistoryPossibleKeywordSelector = (state: RootState) =>
  state.search.searchHistory.searchHistoryPossibleKeywords;
export const getSearchTooltipSelector = (state: RootState) => state.search.searchHistory.searchTooltip;
export const getMultiListSearch = (state: RootState) => state.search.multiListSearchQueries.multiListSearch;
export const getMultiListChips = (state: RootState) => state.search.multiListSearchQueries.multiListChips;

export const getBlackListFilterSelector = createSelector(getFiltersSelector, (filters) =>
  filters.filter(({ attribute }) => !FiltersBlackList.includes(attribute)),
);

export function selectIsSearchValueValid(state: RootState, minimumLength: number) {
  const value = selectSearchValue(state) ?? '';
  return value.trim() !== '' && value.length >= minimumLength;
}

export const selectIsSearchInactive = (state: RootState, minimumLength: number) =>
  !selectIsSearchValueValid(state, minimumLength) && !isFocusSearchSelector(state);

export const selectEffectiveStores = selectMultiStoreStoreCodes;

export const lacksProductInfo = (result?: SearchResponse) =>
  Boolean(result?.hits.some(({ document }) => document.isAdditionalProductInfoLoading));
