import { createRestClient } from '@/clients/createRestClient';
import { SEARCH_SERVICE_ENDPOINT } from '@/configuration/configKeys';
import { API_AUTH_HEADER, type ConfigKey, currentEnvConfig } from '@/configuration/environment';
import type { QuerySuggestionHit, SearchQuery, SearchResponse } from './types';

export const searchClient = (address: ConfigKey) =>
  createRestClient(currentEnvConfig[address], {
    'Content-Type': 'application/json',
    'X-Auth-Header': API_AUTH_HEADER,
  });

const bearer = (token?: string | null) => ({ headers: token ? { Authorization: `Bearer ${token}` } : {} });

export const searchProducts = (query: SearchQuery, token?: string | null) =>
  searchClient(SEARCH_SERVICE_ENDPOINT).post<SearchResponse>(
    '/indexes/products/search',
    query,
    bearer(token),
  );

export const searchQuerySuggestions = (query: { q: string }, token?: string | null) =>
  searchClient(SEARCH_SERVICE_ENDPOINT).post<QuerySuggestionHit[]>(
    '/indexes/query-suggestions/search',
    query,
    bearer(token),
  );
