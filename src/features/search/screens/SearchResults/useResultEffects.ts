import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { SELLER_BANNER_NAVIGATION_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { setProductFilterBySlug } from '@/features/recommendations/actions';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { trackPageViewEventAction } from '@/tracking/actions';
import * as actions from '../../actions';
import { currentSearch, dispatchAll } from '../../connectors';
import { FILTER_ATTRIBUTES, SortBy } from '../../constants';
import { useBeforeRemove, useSearchScreen } from '../../hooks/useSearchScreen';
import { prefetchFirstTabs } from '../../multiList/tabs';
import { collectionFilter } from '../../navigationHelpers';
import type { AppliedFilter, SearchData, SearchParams } from '../../types';

/** Prepares the slice for the screen below. */
function restoreSearchOnLeave(params: SearchParams, isMultiList: boolean) {
  if (isMultiList) dispatchAll(actions.setSearchValueActionV2(''), actions.setMultiListSelectedQuery(''));
  dispatchAll(
    actions.setSubcategoryIndexesAction([]),
    actions.setAutoCorrect(true),
    actions.setAutoCategorise(true),
    actions.setPersonalise(true),
    actions.setIsQuerySuggestionAction(true),
    actions.setIsQuickFilter(false),
    actions.resetSortAction(SortBy.RELEVANCE),
  );
  const { searchValue, categorySlug, filterParamsV2 } = currentSearch();
  const searchWithin = (filter: AppliedFilter) =>
    dispatchAll(
      actions.setIsGlobalSearchAction(false),
      actions.setIsFocusSearchAction(true),
      actions.setFilterParamsActionV2({}),
      actions.applyFilterActionV2([filter]),
    );

  if (searchValue === undefined)
    return dispatchAll(
      actions.setCategorySlugAction(undefined),
      actions.setCategoryNameAction(undefined),
      actions.resetSearchValueAction(),
    );
  if (params.categoryName && categorySlug)
    return searchWithin({ attribute: FILTER_ATTRIBUTES.CATEGORY, values: [categorySlug] });
  if (params.collectionName)
    return searchWithin(collectionFilter(params.collectionName, filterParamsV2?.collectionIds?.[0]));
  if (params.sellerName)
    return dispatchAll(actions.setIsGlobalSearchAction(getFeatureToggle(SELLER_BANNER_NAVIGATION_FLAG)));
  dispatchAll(
    actions.setFilterParamsActionV2({}),
    actions.applyFilterActionV2([]),
    actions.setIsFocusSearchAction(!params.redirectFromBarCode),
    params.redirectFromBarCode && actions.setOnlySearchValueAction(''),
  );
}

/** Of the tabs, or the stacked lists, that leave together only the one in front owns the slice. */
function ownsSlice(navigation: AppNavigation, key: string, { sellerName }: SearchParams) {
  const { routes, index } = navigation.getState();
  if (routes[index]?.key === key) return true;
  // A product page above has set a seller's list up, which is to replace this one.
  const { seller } = currentSearch().filterParamsV2 ?? {};
  return (
    (!seller || seller === sellerName) && routes.findLast(({ name }) => name === Routes.Search)?.key === key
  );
}

export function useResultEffects(
  { categorySlug, searchValue }: SearchData,
  pageName: string,
  isMultiList: boolean,
) {
  const { navigation, route, params } = useSearchScreen();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isMultiList) prefetchFirstTabs();
  }, [isMultiList]);

  useEffect(() => {
    if (isFocused)
      dispatchAll(actions.setCurrentPageAction(pageName), actions.setIsQuerySuggestionAction(false));
  }, [isFocused, pageName]);

  useDispatchWhen(
    true,
    () => trackPageViewEventAction({ currentPage: Routes.Collection, currentId: Routes.Collection }),
    [pageName],
  );

  const isCategoryList = isFocused && !params.sellerName;
  useEffect(() => {
    if (!isCategoryList || !categorySlug) return;
    dispatchAll(
      setProductFilterBySlug({ categorySlug }),
      !!searchValue && actions.setIsCustomFilterAction(false),
    );
  }, [isCategoryList, categorySlug, searchValue]);

  useBeforeRemove(() => {
    if (ownsSlice(navigation, route.key, params)) restoreSearchOnLeave(params, isMultiList);
  });
}

const TAB_PATIENCE_MS = 2000;

/** A tab first finds the list of the tab before it in the slice, and waits a while for its own. */
export function useIsTabStarting({ result }: SearchData) {
  const [inherited] = useState(result);
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), TAB_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return !hasWaited && result === inherited;
}
