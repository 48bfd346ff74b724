import { READS, restClient } from '@/clients/restClients';
import { SEARCH_SERVICE_ENDPOINT } from '@/configuration/configKeys';
import { withoutNulls } from '@/core/withoutNulls';
import type { QuerySuggestionHit, SearchQuery, SearchResponse } from './types';

const readAs = (token?: string | null) => ({
  ...READS,
  headers: token ? { Authorization: `Bearer ${token}` } : {},
});

const isReadable = ({ document }: { document?: object }) => Boolean(document);

// The next two functions check each reply of the service, and remove nulls and hits without a document.

function resultsIn(sent?: SearchResponse): SearchResponse {
  if (!Array.isArray(sent?.hits)) throw new Error('The search reply holds no hits');
  const reply = withoutNulls(sent);
  return {
    ...reply,
    hits: reply.hits.filter(isReadable),
    curatedHits: reply.curatedHits?.filter(isReadable),
  };
}

function suggestionsIn(sent?: QuerySuggestionHit[]) {
  if (!Array.isArray(sent)) throw new Error('The reply holds no suggestions');
  return withoutNulls(sent).filter(isReadable);
}

const post = async <Body>(
  path: string,
  query: object,
  read: (sent?: Body) => Body,
  token?: string | null,
) => {
  const reply = await restClient(SEARCH_SERVICE_ENDPOINT).post<Body>(path, query, readAs(token));
  return { ...reply, data: read(reply.data) };
};

export const searchProducts = (query: SearchQuery, token?: string | null) =>
  post('/indexes/products/search', query, resultsIn, token);

export const searchQuerySuggestions = (query: { q: string }, token?: string | null) =>
  post('/indexes/query-suggestions/search', query, suggestionsIn, token);
