import { call, put, select } from 'typed-redux-saga';
import { restClient } from '@/clients/restClients';
import { SAME_DAY_DELIVERY_SERVICE_URL, SEARCH_ANALYTICS_CACHE_ENDPOINT } from '@/configuration/configKeys';
import { onLatest } from '@/core/watchers';
import { selectMultiStoreSelectedStoreCode } from '@/features/location/selectors';
import { currentLanguage } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';
import {
  getSameDayDeliveryAction,
  getSearchTrendingKeywordsResultAction,
  setSameDayDeliveryAction,
  setSearchScrollingKeywords,
  setSearchTopBrands,
  setSearchTrendingNow,
} from '../actions';
import type { BrandItem, KeywordItem } from '../types';

const SCROLLING_OF_EACH = 5;
/** If the reply takes longer than this, same-day delivery counts as unavailable. */
const SAME_DAY_PATIENCE = 4000;

type Trending = { topKeywords?: KeywordItem[]; topBrands?: BrandItem[] };

const searchTrendingKeywords = (language: string) =>
  restClient(SEARCH_ANALYTICS_CACHE_ENDPOINT).get<Trending | null>('/trending-keywords', {
    params: { language },
  });

const getSameDayDelivery = (storeCode: string) =>
  restClient(SAME_DAY_DELIVERY_SERVICE_URL).get<unknown>(
    `/store/is-same-day/${encodeURIComponent(storeCode)}`,
  );

function* getSearchTrendingKeywordsSaga() {
  try {
    const { data } = yield* call(searchTrendingKeywords, currentLanguage());
    const { topKeywords, topBrands } = data ?? {};
    const scrolling = [
      ...(topBrands ?? []).slice(0, SCROLLING_OF_EACH).map(({ brand }) => brand),
      ...(topKeywords ?? []).slice(0, SCROLLING_OF_EACH).map(({ query }) => query),
    ];
    if (topKeywords) yield* put(setSearchTrendingNow(topKeywords));
    if (topBrands) yield* put(setSearchTopBrands(topBrands));
    yield* put(setSearchScrollingKeywords(scrolling));
  } catch (failure) {
    trackError(failure);
  }
}

function* getSameDayDelivierySaga() {
  try {
    const storeCode = yield* select(selectMultiStoreSelectedStoreCode);
    const askedAt = Date.now();
    const { data } = yield* call(getSameDayDelivery, storeCode ?? '');
    if (typeof data === 'boolean')
      yield* put(setSameDayDeliveryAction(data && Date.now() - askedAt < SAME_DAY_PATIENCE));
  } catch (failure) {
    trackError(failure);
  }
}

// Only the latest request counts, because a slow reply for the previous store or language must not replace the current
// keywords.
export const keywordSagas = [
  onLatest(getSearchTrendingKeywordsResultAction, getSearchTrendingKeywordsSaga),
  onLatest(getSameDayDeliveryAction, getSameDayDelivierySaga),
];
