import { SEARCH_PERSONALISATION_FILTER_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { setLoadingAction } from '@/features/app/actions';
import {
  applyFilterActionV2,
  applySortActionV2,
  resetSortFiltersAction,
  setIsQuickFilter,
  setSubcategoryIndexesAction,
} from '../actions';
import { getFilterDataForAnalytic } from '../analyticsHelpers';
import { currentSearch, dispatchAll } from '../connectors';
import { FACETS_TO_KEEP, FILTER_ATTRIBUTES, SEARCH_PERFORM_SOURCE_EVENT, SortBy } from '../constants';
import { reportNextSearch } from '../events';
import type { AppliedFilter } from '../types';
import { nonEmpty, valuesOf } from './appliedFilters';
import { isQuickSelection } from './useQuickFilters';

// The actions of the filter and sort sheet.

const { DELIVERY_24_HR, PERSONALISED } = FILTER_ATTRIBUTES;
const { FILTER_SELECTED, MANUAL_SEARCH, SORT_BY } = SEARCH_PERFORM_SOURCE_EVENT;
const KEPT_BY_RESET = [...FACETS_TO_KEEP, DELIVERY_24_HR, PERSONALISED];

function announce(pageName: string, filters: AppliedFilter[], sortBy: SortBy, sourceEvent: string) {
  dispatchAll(setIsQuickFilter(isQuickSelection(filters, sortBy)));
  reportNextSearch({ pageName, sourceEvent, ...getFilterDataForAnalytic(filters) });
}

export function applySort(pageName: string, sortBy: SortBy) {
  announce(pageName, currentSearch().filters, sortBy, SORT_BY);
  dispatchAll(setLoadingAction(true), applySortActionV2(sortBy));
}

export function applyFilters(pageName: string, edited: AppliedFilter[]) {
  const filters = nonEmpty(edited);
  const isChosen = getFeatureToggle(SEARCH_PERSONALISATION_FILTER_FLAG)
    ? valuesOf(filters, PERSONALISED).length > 0 && filters.length > 1
    : filters.length > 0;
  announce(pageName, filters, currentSearch().sortByV2, isChosen ? FILTER_SELECTED : MANUAL_SEARCH);
  dispatchAll(applyFilterActionV2(filters));
}

/**
 * Removes the filter for one attribute. Without `attributeId`, removes all filters that the sheet offers. In both cases, the
 * list is sorted by relevance again.
 */
export function resetFilters(pageName: string, attributeId?: string) {
  const { filters, sortByV2, searchValue = '', autoCorrect } = currentSearch();
  const dropped =
    attributeId === FILTER_ATTRIBUTES.IS_IN_STORE
      ? [attributeId, FILTER_ATTRIBUTES.IS_TOVAK_QOR]
      : [attributeId];
  const kept = filters.filter(({ attribute }) =>
    attributeId ? !dropped.includes(attribute) : KEPT_BY_RESET.includes(attribute),
  );
  dispatchAll(setSubcategoryIndexesAction([]), setIsQuickFilter(isQuickSelection(kept, sortByV2)));
  reportNextSearch({ pageName, sourceEvent: MANUAL_SEARCH });
  dispatchAll(
    resetSortFiltersAction({
      keepFilter: kept.map(({ attribute }) => attribute),
      keepSort: SortBy.RELEVANCE,
      searchValue,
      autoCorrect,
    }),
  );
}
