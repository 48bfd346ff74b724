// The app has one search. A promotion's list takes it over, and gives it back when the customer returns.

import { pick } from '@/clients/library/pick';
import type { CollectionContract } from '@/features/product/types';
import * as search from '@/features/search/actions';
import { currentSearch, dispatchAll } from '@/features/search/connectors';
import {
  FILTER_ATTRIBUTES,
  MATCH_ALL,
  SortBy,
  SEARCH_SERVICE_PAGE_SIZE as size,
} from '@/features/search/constants';
import type { AppliedFilter } from '@/features/search/types';
import { Routes } from '@/navigation/routes';
import { AnalyticEvents } from '@/tracking/events';
import type { SavedSearch } from '../types';

export const LIST_ORIGIN = { refName: Routes.Loyalty, pageName: Routes.PromotionPLP };

export function saveSearch(): SavedSearch {
  const held = currentSearch();
  return {
    ...pick(held, [
      'isCustomFilter',
      'autoCorrect',
      'isGlobalSearch',
      'categoryName',
      'categorySlug',
      'subCategoryCollection',
      'filters',
    ]),
    prevSearchValue: held.searchValue || MATCH_ALL,
    prevFilter: held.filterParamsV2,
  };
}

/** Starts afresh with all that the filter lets through. */
export const searchWithin = (listName: string, filter: AppliedFilter) =>
  dispatchAll(
    search.resetSearchValueAction(),
    search.setIsCustomFilterAction(true),
    search.setIsGlobalSearchAction(false),
    search.setSubCategoryCollection(listName),
    search.applyFilterActionV2([filter]),
    search.setCategorySlugAction(undefined),
  );

export function searchPromotion({ id, title }: CollectionContract) {
  dispatchAll(
    search.setIsCallSearchPerform(true),
    search.setEventDataAction({ ...LIST_ORIGIN, sourceEvent: AnalyticEvents.PDP_PROMOTIONS }),
  );
  searchWithin(title ?? '', { attribute: FILTER_ATTRIBUTES.COLLECTIONS_IDS, values: [id ?? ''] });
}

/** Within the promotion and its chosen filters. */
export function searchText(q: string) {
  const { filterParamsV2: filters, sortByV2: sortBy } = currentSearch();
  dispatchAll(
    search.setSearchLoaderAction(true),
    search.setSearchValueActionV2(q),
    search.getSearchResultActionV2({ q, page: 1, size, filters, sortBy, autocorrect: false }),
  );
}

/** Nothing of the promotion stays: a chip of the list below would otherwise narrow that list to it. */
export function restoreSearch(saved: SavedSearch = { prevSearchValue: MATCH_ALL }) {
  const { prevSearchValue: q, prevFilter: filters, categoryName, categorySlug } = saved;
  const isCategory = Boolean(categoryName && categorySlug);
  dispatchAll(
    search.resetSearchValueAction(),
    search.setIsCallSearchPerform(false),
    search.setIsGlobalSearchAction(!isCategory && !!saved.isGlobalSearch),
    search.setAutoCorrect(!!saved.autoCorrect),
    search.setIsCustomFilterAction(!!saved.isCustomFilter),
    q !== MATCH_ALL && search.setSearchValueActionV2(q),
    isCategory && search.setIsFocusSearchAction(true),
    search.setCategorySlugAction(categorySlug),
    search.setCategoryNameAction(categoryName),
    search.setSubCategoryCollection(saved.subCategoryCollection ?? ''),
    search.setFiltersAction(saved.filters ?? []),
  );
  if (filters)
    dispatchAll(
      search.setFilterParamsActionV2(filters),
      search.getSearchResultActionV2({
        q,
        page: 1,
        size,
        filters,
        sortBy: SortBy.RELEVANCE,
        autocorrect: false,
      }),
    );
  else if (categoryName && categorySlug)
    dispatchAll(
      search.applyFilterActionV2([{ attribute: FILTER_ATTRIBUTES.CATEGORY, values: [categorySlug] }]),
    );
}
