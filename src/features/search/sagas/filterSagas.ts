import { put, select } from 'typed-redux-saga';
import { SEARCH_PERSONALISATION_FILTER_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { onEvery } from '@/core/watchers';
import { trackError } from '@/tracking/trackError';
import * as actions from '../actions';
import { FILTER_ATTRIBUTES, MATCH_ALL, SEARCH_SERVICE_PAGE_SIZE, SortBy } from '../constants';
import {
  isSameParams,
  isStoreEntry,
  parameterKeyOf,
  toFilterParams,
  valuesOf,
  withoutParentCategories,
} from '../filters/appliedFilters';
import { getStoreFilter, resetLocalFilters } from '../filters/storeRules';
import { getFiltersSelector, selectEffectiveStores, selectSearchData } from '../selectors';
import type { AppliedFilter, SearchData, SearchQuery } from '../types';

const { COLLECTIONS, DEEP_CATEGORIES, PERSONALISED } = FILTER_ATTRIBUTES;

const firstPage = (
  {
    isCustomFilter,
    searchValue,
    autoCorrect,
  }: Pick<SearchData, 'isCustomFilter' | 'searchValue' | 'autoCorrect'>,
  rest: Partial<SearchQuery>,
) =>
  actions.getSearchResultActionV2({
    q: isCustomFilter ? MATCH_ALL : (searchValue ?? ''),
    page: 1,
    size: SEARCH_SERVICE_PAGE_SIZE,
    autocorrect: !isCustomFilter && autoCorrect,
    ...rest,
  });

function* applyFilterSagaV2({ payload }: ReturnType<typeof actions.applyFilterActionV2>) {
  const applied = withoutParentCategories(payload);
  if (valuesOf(applied, DEEP_CATEGORIES).length < valuesOf(payload, DEEP_CATEGORIES).length)
    yield* put(actions.setFiltersAction(applied));

  const search = yield* select(selectSearchData);
  const filters = toFilterParams(getStoreFilter(applied, yield* select(selectEffectiveStores)));
  if (isSameParams(filters, search.filterParamsV2)) return;
  yield* put(actions.setFilterParamsActionV2(filters));
  yield* put(
    firstPage(search, { filters, sortBy: search.sortByV2, querySuggestions: search.isQuerySuggestion }),
  );
}

function* applySortSagaV2({ payload: sortBy }: ReturnType<typeof actions.applySortActionV2>) {
  const search = yield* select(selectSearchData);
  yield* put(firstPage(search, { filters: search.filterParamsV2, sortBy }));
}

function entryOf(
  attribute: string,
  parameter: unknown,
  { filters, subCategoryCollection }: SearchData,
): AppliedFilter {
  const held = filters.find((filter) => filter.attribute === attribute);
  const value = (attribute === COLLECTIONS && subCategoryCollection) || parameter;
  return held ?? { attribute, values: [value].flat().map(String) };
}

function* resetSortFilterSaga({ payload }: ReturnType<typeof actions.resetSortFiltersAction>) {
  const search = yield* select(selectSearchData);
  const before = search.filterParamsV2 ?? { storeCodes: yield* select(selectEffectiveStores) };
  const { filterParams, filters } = resetLocalFilters(before);

  for (const attribute of payload.keepFilter ?? []) {
    const key = parameterKeyOf(attribute);
    if (!key || key in filterParams || before[key] === undefined || before[key] === '') continue;
    Object.assign(filterParams, { [key]: before[key] });
    filters.push(entryOf(attribute, before[key], search));
  }
  if (payload.keepFilter && getFeatureToggle(SEARCH_PERSONALISATION_FILTER_FLAG))
    filters.push({ attribute: PERSONALISED, values: [String(search.personalise)] });

  yield* put(actions.setFilterParamsActionV2(filterParams));
  yield* put(actions.setFiltersAction(filters));
  yield* put(actions.resetSortAction());
  if (payload.isSearchInput) return;
  yield* put(
    firstPage(
      { ...payload, isCustomFilter: search.isCustomFilter },
      { filters: filterParams, sortBy: SortBy.RELEVANCE, querySuggestions: search.isQuerySuggestion },
    ),
  );
}

/**
 * Starts a search after the reducer has removed the filters. Does nothing if the customer has applied new filters in the
 * meantime, because this has already started a search.
 */
function* resetFilterSaga() {
  const filters = yield* select(getFiltersSelector);
  if (filters.every(isStoreEntry)) yield* put(actions.applyFilterActionV2(filters));
}

/** Wraps a worker so that its errors are recorded and not thrown. */
const recording = <Action>(worker: (action: Action) => Generator) =>
  function* (action: Action) {
    try {
      yield* worker(action);
    } catch (failure) {
      trackError(failure);
    }
  };

export const filterSagas = [
  onEvery(actions.applyFilterActionV2, recording(applyFilterSagaV2)),
  onEvery(actions.resetFilterAction, recording(resetFilterSaga)),
  onEvery(actions.applySortActionV2, recording(applySortSagaV2)),
  onEvery(actions.resetSortFiltersAction, recording(resetSortFilterSaga)),
];
