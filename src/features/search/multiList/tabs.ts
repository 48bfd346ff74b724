import { ownValue } from '@/core/ownValue';
import type { RootState } from '@/core/storeHooks';
import { TriggerTypeValue } from '@/tracking/events';
import * as actions from '../actions';
import { currentSearch, currentState, dispatchAll, nextSearchQueryRequest, startList } from '../connectors';
import { PAGE_NAME, SEARCH_PERFORM_SOURCE_EVENT, SortBy } from '../constants';
import { reportNextSearch } from '../events';
import { parseFacets } from '../filters/options';
import { resetLocalFilters } from '../filters/storeRules';
import { searchPerform } from '../sagas/searchPerform';
import { getMultiListChips, getMultiListSearch, lacksProductInfo } from '../selectors';
import { selectReader } from '../settings';
import type { SearchData, SearchResponse } from '../types';
import { getMultiListQueries, getMultiSearchValue, getSelectedQueryIndex } from './rules';

export const selectMultiListText = (state: RootState) =>
  getMultiSearchValue(getMultiListChips(state) ?? [], getMultiListSearch(state) ?? '');

/** The cached replies of the tabs, without those that were loaded for another customer, area or language. */
function keptReplies() {
  const reader = selectReader(currentState());
  const entries = Object.entries(currentSearch().multiListSearchResult);
  return Object.fromEntries(entries.filter(([, reply]) => reply.reader === reader));
}

const currentQueries = () => getMultiListQueries(selectMultiListText(currentState()));

/** Searches for the first keyword of the shopping list. Returns the route parameters for the results screen. */
export function startMultiListSearch() {
  const [first = '', ...others] = currentQueries();
  startList({ text: first });
  dispatchAll(actions.setIsMultiListSearchAction(true));
  return { fromMultiListSearch: others.length > 0 };
}

export function prefetchFirstTabs() {
  dispatchAll(actions.setMultiListSelectedQuery(currentSearch().searchValue ?? ''));
  nextSearchQueryRequest(
    currentQueries()
      .slice(1, 3)
      .map((query) => ({ query, isMultiSearch: true })),
  );
}

function showKept(query: string, result: SearchResponse, before: SearchData) {
  const { category } = before.filterParamsV2 ?? {};
  const own = {
    pageName: PAGE_NAME.SEARCH,
    sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.MULTI_LIST_SEARCH,
    triggerType: TriggerTypeValue.DirectClick,
    searchInCategory: false,
    quickFilter: false,
    seller: '',
    filterSeller: '',
    ...(category && { filterCategory: category }),
  };
  dispatchAll(
    actions.setFacetsV2Action(result.found ? parseFacets(result) : []),
    actions.setProductSearchResultAction(result),
    searchPerform(currentState(), query, own, { ...before, result, autoCorrect: true, autoCategorise: true }),
  );
}

/** Shows a tab, immediately if its reply is cached. Then loads the neighbouring tabs in advance. */
export function onPressMultiSearch(index: number, selectedIndex: number, pageName: string) {
  const queries = currentQueries();
  const query = queries[index] ?? '';
  const before = currentSearch();
  const { isUnrefined, filterParams, filters } = resetLocalFilters(before.filterParamsV2, before.sortByV2);
  const kept = ownValue(keptReplies(), query);

  const { result: shown } = before;
  const isAsFetched =
    isUnrefined &&
    before.autoCorrect &&
    before.autoCategorise &&
    before.personalise &&
    !before.newSearchRequest;
  if (Math.abs(index - selectedIndex) === 1 && isAsFetched && shown?.keyword && !lacksProductInfo(shown))
    dispatchAll(actions.setMultiListSearchResultAction({ query: shown.keyword, result: shown }));

  // Removes the result of the previous tab. This action also cancels a running request for that tab.
  dispatchAll(actions.clearProductSearchResultAction());
  if (!isUnrefined)
    dispatchAll(
      actions.resetSortAction(SortBy.RELEVANCE),
      actions.setFilterParamsActionV2(filterParams),
      actions.setFiltersAction(filters),
    );
  dispatchAll(
    actions.setAutoCorrect(true),
    actions.setAutoCategorise(true),
    actions.setPersonalise(true),
    actions.setSearchValueActionV2(query),
    actions.setMultiListSelectedQuery(query),
  );
  if (kept) showKept(query, kept, before);

  const cache = keptReplies();
  const neighbours = Object.values(getSelectedQueryIndex(index, queries.length - 1)).flatMap(
    (place) => queries[place] ?? [],
  );
  const wanted = [query, ...neighbours];
  const missing = wanted.filter((each) => !ownValue(cache, each));
  if (missing.length === 0) return;
  reportNextSearch({ sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.MULTI_LIST_SEARCH, pageName });
  dispatchAll(
    actions.updateMultiListSearchResultAction(
      Object.fromEntries(Object.entries(cache).filter(([each]) => wanted.includes(each))),
    ),
  );
  nextSearchQueryRequest(missing.map((each) => ({ query: each, isMultiSearch: each !== query })));
}
