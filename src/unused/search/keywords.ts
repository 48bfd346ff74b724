// Unused. Instead, `getSearchTrendingKeywordsResultAction` loads the trending keywords and the top brands together.
import { createAction } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import { restClient } from '@/clients/restClients';
import { SEARCH_ANALYTICS_ENDPOINT } from '@/configuration/configKeys';
import { onLatest } from '@/core/watchers';
import { setSearchTopBrands, setSearchTrendingNow } from '@/features/search/actions';
import type { BrandItem, KeywordItem } from '@/features/search/types';
import { currentLanguage } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';

export const getSearchTrendingNowResultAction = createAction('GET_SEARCH_TRENDING_NOW');
export const getSearchTopBrandResultAction = createAction('GET_SEARCH_TOP_BRAND');

const searchTrendingNowKeywords = (language: string) =>
  restClient(SEARCH_ANALYTICS_ENDPOINT).get<KeywordItem[] | null>('/top-keywords', {
    params: { language },
  });

const searchTopBrandsKeywords = (language: string) =>
  restClient(SEARCH_ANALYTICS_ENDPOINT).get<BrandItem[] | null>('/top-brands', { params: { language } });

function* getSearchTrendingNowSaga() {
  try {
    const { data } = yield* call(searchTrendingNowKeywords, currentLanguage());
    if (data) yield* put(setSearchTrendingNow(data));
  } catch (failure) {
    trackError(failure);
  }
}

function* getSearchTopBrandNameSaga() {
  try {
    const { data } = yield* call(searchTopBrandsKeywords, currentLanguage());
    if (data) yield* put(setSearchTopBrands(data));
  } catch (failure) {
    trackError(failure);
  }
}

export const keywordSagas = [
  onLatest(getSearchTrendingNowResultAction, getSearchTrendingNowSaga),
  onLatest(getSearchTopBrandResultAction, getSearchTopBrandNameSaga),
];
