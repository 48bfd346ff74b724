import type { RootState } from '@/core/storeHooks';
import { selectMultiStoreStoreCodes } from '@/features/location/selectors';
import type { SearchHit, SearchResponse } from './types';

export const selectSearchData = (state: RootState) => state.search.data;
export const getFacetsSelector = (state: RootState) => state.search.data.facetsV2;
export const selectSearchValue = (state: RootState) => state.search.data.searchValue;
export const searchValueSelector = selectSearchValue;
export const searchResultSelector = (state: RootState) => state.search.data.result;
export const globalSearchSelector = (state: RootState) => state.search.data.isGlobalSearch;
export const getPaginationLoaderSelector = (state: RootState) => state.search.data.paginationLoder;
export const getMultiListSelectedQuery = (state: RootState) => state.search.data.multiListSelectecQuery;
export const isFocusSearchSelector = (state: RootState) => state.search.data.isFocusSearch;
export const getCategoryNameSelector = (state: RootState) => state.search.data.categoryName;
export const getCategoryTierSourceEventSelector = (state: RootState) =>
  state.search.data.categoryTierSourceEvent;
export const getSortBySelector = (state: RootState) => state.search.data.sortByV2;
export const getFiltersSelector = (state: RootState) => state.search.data.filters;
export const getFiltersParamsV2Selector = (state: RootState) => state.search.data.filterParamsV2;
export const getOutOfStockSelector = (state: RootState) => state.search.data.outOfStockProducts;
export const getStartLoadingTime = (state: RootState) => state.search.data.startLoadingTime;
export const hasCameraPermissionValue = (state: RootState) => state.search.data.hasCameraPermission;

export const getNumberResultFoundSelector = (state: RootState) => searchResultSelector(state)?.found ?? 0;

export const getCollectionNameSelector = (state: RootState) => getFiltersParamsV2Selector(state)?.collections;
export const getSellerNameSelector = (state: RootState) => getFiltersParamsV2Selector(state)?.seller;

export const getSearchHistorySelector = (state: RootState) => state.search.searchHistory;
export const getSearchHistoryPossibleKeywordSelector = (state: RootState) =>
  state.search.searchHistory.searchHistoryPossibleKeywords;
export const getSearchTooltipSelector = (state: RootState) => state.search.searchHistory.searchTooltip;
export const getMultiListSearch = (state: RootState) => state.search.multiListSearchQueries.multiListSearch;
export const getMultiListChips = (state: RootState) => state.search.multiListSearchQueries.multiListChips;

export function selectIsSearchValueValid(state: RootState, minimumLength: number) {
  const value = selectSearchValue(state) ?? '';
  return value.trim() !== '' && value.length >= minimumLength;
}

export const selectIsSearchInactive = (state: RootState, minimumLength: number) =>
  !selectIsSearchValueValid(state, minimumLength) && !isFocusSearchSelector(state);

export const selectEffectiveStores = selectMultiStoreStoreCodes;

/** Whether the product record of a highlighted product is still loading. */
export const isAwaited = ({ document }: SearchHit) => !('product' in document);

export const lacksProductInfo = (result?: SearchResponse) =>
  Boolean(result?.hits.some(({ document }) => document.isAdditionalProductInfoLoading));
