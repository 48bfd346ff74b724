import type { RootState } from '@/core/storeHooks';
import { getLoyaltyPLPAnalytics } from '@/features/loyalty/promotions/getMegalandingAnalyticsPayload';
import { getCurrentRoute } from '@/navigation/navigationRef';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import type { EventProperties } from '@/tracking/types';
import { correctionProperties, deliveryTypeAnalytic } from '../analyticsHelpers';
import { SearchEngine } from '../constants';
import { expressProperty, selectCanPersonalise } from '../settings';
import type { SearchData, SearchQuery } from '../types';

/**
 * Creates the analytics event for a search. `own` contains additional properties from the caller. The default for `search` is
 * the search in the Redux store.
 */
export function searchPerform(
  state: RootState,
  query: string,
  own: EventProperties,
  search: SearchData = state.search.data,
) {
  const { result } = search;
  return trackSDKEventAction(AnalyticsEvents.Search.SEARCH_PERFORM, {
    query,
    engine: SearchEngine.typesense,
    numberResultFound: result?.found ?? 0,
    recordFound: result?.hits.map(({ document }) => document.id),
    resultPage: result?.page,
    sortBy: search.sortByV2,
    quickFilter: search.isQuickFilter,
    ...correctionProperties(query, search),
    ...(selectCanPersonalise(state) && { personalise: result?.request_params?.personalised }),
    ...own,
    ...expressProperty(state),
  });
}

/** The analytics event for a search request, with the properties that the screen has set before. */
export function searchPerformOf(state: RootState, { q, sortBy, filters }: SearchQuery, search: SearchData) {
  const route = getCurrentRoute();
  const loyalty = getLoyaltyPLPAnalytics(route);
  const own = {
    id: '',
    sortBy,
    searchInCategory: Boolean(filters?.category || filters?.collections),
    ...deliveryTypeAnalytic(search.isQuickFilter, search.isSameDayDelivery, filters),
    selectedSubcategoryIndex: search.selectedSubcategoryIndexes,
    ...loyalty,
    ...search.eventData,
    pageName: loyalty?.pageName ?? search.eventData?.pageName ?? route?.name ?? '',
    ...(filters?.category && {
      filterCategory: filters.category.filter((path) => path.split('/').length > 2),
    }),
  };
  return searchPerform(state, q, own, search);
}
