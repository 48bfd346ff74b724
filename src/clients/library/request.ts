import {
  type ApolloClient,
  CombinedGraphQLErrors,
  type DocumentNode,
  type OperationVariables,
} from '@apollo/client';
import type { AxiosInstance } from 'axios';
import { REPEAT_AND_CHECK } from '../graphql/sendOnce';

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

/** The one root field of a query; null when the service says so. A reply without data fails with its first error. */
export async function queryField<Value>(
  client: ApolloClient,
  query: DocumentNode,
  variables?: OperationVariables,
  noDataMessage = 'The reply holds no data',
) {
  const { data, error } = await client.query({ query, variables });
  if (data) return (rootField(data) ?? null) as Value | null;
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  throw new Error(error?.errors[0]?.message ?? noDataMessage);
}

/** For a look-up, where an empty root field means "there is none": beside an error it means nothing, and fails. */
export async function queryLookUp<Data>(
  client: ApolloClient,
  query: DocumentNode,
  variables?: OperationVariables,
) {
  const { data, error } = await client.query({ query, variables });
  if (error && !rootField(data)) throw error;
  return (data ?? undefined) as Data | undefined;
}

/** The one root field of a query, which must be there. */
export const queryPart = async <Value>(
  client: ApolloClient,
  query: DocumentNode,
  variables?: OperationVariables,
) => required(await queryField<Value>(client, query, variables));

/** The one root field of a mutation, which must be there. Any GraphQL error fails it. It is repeated, so `saveAndCheck` it. */
export async function mutatePart<Value>(
  client: ApolloClient,
  mutation: DocumentNode,
  variables?: OperationVariables,
) {
  const { data } = await client.mutate({ mutation, variables, context: REPEAT_AND_CHECK });
  return required(rootField(data)) as Value;
}

const rootField = (data: unknown): unknown =>
  Object.entries(data ?? {}).find(([name]) => name !== '__typename')?.[1];

export function required<Value>(part: Value | null | undefined): Value {
  if (part === null || part === undefined) throw new Error('The reply lacks what was asked for');
  return part;
}

/** An HTTP client whose address is not configured is absent, and a call that needs it fails. */
export function requireClient(client: AxiosInstance | undefined): AxiosInstance {
  if (!client) throw new Error('The service has no address');
  return client;
}
