import {
  type ApolloClient,
  CombinedGraphQLErrors,
  type DocumentNode,
  type OperationVariables,
} from '@apollo/client';
import type { AxiosInstance } from 'axios';

/** What data a query's reply holds, GraphQL errors or not. A request that got no such reply fails. */
export async function queryData<Data>(
  client: ApolloClient,
  query: DocumentNode,
  variables?: OperationVariables,
) {
  const { data, error } = await client.query({ query, variables });
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return (data ?? undefined) as Data | undefined;
}

/** An HTTP client whose address is not configured is absent, and a call that needs it fails. */
export function requireClient(client: AxiosInstance | undefined): AxiosInstance {
  if (!client) throw new Error('The service has no address');
  return client;
}
