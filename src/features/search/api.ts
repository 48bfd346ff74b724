import { READS, restClient } from '@/clients/restClients';
import { SEARCH_SERVICE_ENDPOINT } from '@/configuration/configKeys';
import type { QuerySuggestionHit, SearchQuery, SearchResponse } from './types';

const readAs = (token?: string | null) => ({
  ...READS,
  headers: token ? { Authorization: `Bearer ${token}` } : {},
});

export const searchProducts = (query: SearchQuery, token?: string | null) =>
  restClient(SEARCH_SERVICE_ENDPOINT).post<SearchResponse>('/indexes/products/search', query, readAs(token));

export const searchQuerySuggestions = (query: { q: string }, token?: string | null) =>
  restClient(SEARCH_SERVICE_ENDPOINT).post<QuerySuggestionHit[]>(
    '/indexes/query-suggestions/search',
    query,
    readAs(token),
  );
