import { MULTI_LIST_SEARCH_FLAG, SELLER_BANNER_NAVIGATION_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
// The search page borrows the slice from the list that lies below it, and gives it back.
import * as actions from '../../actions';
import { currentSearch, dispatchAll, refine } from '../../connectors';
import { FILTER_ATTRIBUTES, PAGE_NAME } from '../../constants';
import { withValues } from '../../filters/appliedFilters';
import { collectionFilter } from '../../navigationHelpers';
import type { AppliedFilter, SearchData, SearchPageParams } from '../../types';

const { BAR_CODE, CATEGORY, COLLECTIONS, SELLER } = FILTER_ATTRIBUTES;

/** Makes the search stay within the list below. */
export function takeScope(below: SearchPageParams) {
  const { sellerName } = below;
  const {
    filterParamsV2: params = {},
    filters,
    categoryName,
    subCategoryCollection,
    searchedFromHomePage,
  } = currentSearch();
  const [attribute, values] = sellerName
    ? [SELLER, [sellerName]]
    : params.category
      ? [CATEGORY, params.category]
      : [COLLECTIONS, params.collections];
  // The name of a category that was left earlier is no scope for a search that began on the home page.
  const isFromHome = searchedFromHomePage && !(sellerName || below.categoryName || below.collectionName);
  if (!values || isFromHome)
    return dispatchAll(
      actions.setIsGlobalSearchAction(isFromHome || !(categoryName || subCategoryCollection)),
    );
  dispatchAll(
    actions.setFilterParamsActionV2({ ...params, ...(sellerName && { seller: sellerName }) }),
    actions.setFiltersAction(withValues(filters, attribute, values)),
    actions.setIsGlobalSearchAction(false),
    actions.setIsFocusSearchAction(true),
  );
}

function sellerListFilter(sellerName: string): AppliedFilter {
  const { isGlobalSearch, categoryName, categorySlug, subCategoryCollection } = currentSearch();
  const name = isGlobalSearch ? '' : sellerName;
  if (categoryName === name && categorySlug) return { attribute: CATEGORY, values: [categorySlug] };
  return name && subCategoryCollection === name
    ? collectionFilter(name)
    : { attribute: SELLER, values: [sellerName] };
}

/** `before` is the search as it was when the page opened. */
function searchListAgain(params: SearchPageParams, before: SearchData) {
  const opening = before.filterParamsV2;
  const { categoryName, collectionName, sellerName, barcode } = params;
  const apply = (filter: AppliedFilter) => dispatchAll(actions.applyFilterActionV2([filter]));

  if (categoryName && opening?.category) return apply({ attribute: CATEGORY, values: opening.category });
  if (collectionName) return apply(collectionFilter(collectionName, opening?.collectionIds?.[0]));
  if (categoryName && (opening?.collections || opening?.collectionIds))
    return apply(collectionFilter(opening.collections?.[0] ?? categoryName, opening.collectionIds?.[0]));
  if (sellerName) {
    if (!getFeatureToggle(SELLER_BANNER_NAVIGATION_FLAG))
      return apply({ attribute: SELLER, values: [sellerName] });
    dispatchAll(actions.setIsSearchInSellerAction(false));
    return apply(sellerListFilter(sellerName));
  }
  if (barcode) {
    dispatchAll(actions.setSearchValueAction(barcode));
    return apply({ attribute: BAR_CODE, values: [barcode] });
  }
  const isMultiList = params.fromMultiListSearch && getFeatureToggle(MULTI_LIST_SEARCH_FLAG);
  const query = isMultiList
    ? currentSearch().multiListSelectecQuery
    : params.previousRoute === PAGE_NAME.SEARCH && before.searchValue;
  if (!query) return;
  dispatchAll(actions.setSearchValueAction(query));
  refine(query, true, true, true);
}

export function restoreListBelow(params: SearchPageParams, before: SearchData) {
  dispatchAll(
    actions.setSubcategoryIndexesAction([]),
    actions.setIsQuerySuggestionAction(false),
    actions.setIsFocusSearchAction(false),
    actions.clearSearchValueAction(),
    actions.setFilterParamsActionV2({}),
    actions.setIsCustomFilterAction(true),
    actions.setSearchLoaderAction(currentSearch().newSearchRequest),
  );
  searchListAgain(params, before);
  if (currentSearch().searchedFromHomePage)
    dispatchAll(actions.setSearchedFromHomePageAction(false), actions.clearSearchVariablesAction());
}
