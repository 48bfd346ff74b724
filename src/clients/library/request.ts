import {
  type ApolloClient,
  CombinedGraphQLErrors,
  type DocumentNode,
  type OperationVariables,
} from '@apollo/client';
import type { AxiosInstance } from 'axios';
import { REPEAT_AND_CHECK } from '../graphql/sendOnce';

/** Returns the data of a query, even if the reply also contains GraphQL errors. Throws if the request itself failed. */
export async function queryData<Data>(
  client: ApolloClient,
  query: DocumentNode,
  variables?: OperationVariables,
) {
  const { data, error } = await client.query({ query, variables });
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return (data ?? undefined) as Data | undefined;
}

/** Returns the only root field of a query, or null if the service sent null. Throws if the reply has no data. */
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

/**
 * Returns the data of a query in which an empty root field means "not found". Throws if the root field is empty because of an
 * error.
 */
export async function queryLookUp<Data>(
  client: ApolloClient,
  query: DocumentNode,
  variables?: OperationVariables,
) {
  const { data, error } = await client.query({ query, variables });
  if (error && !rootField(data)) throw error;
  return (data ?? undefined) as Data | undefined;
}

/** Returns the only root field of a query. Throws if the field is empty. */
export const queryPart = async <Value>(
  client: ApolloClient,
  query: DocumentNode,
  variables?: OperationVariables,
) => required(await queryField<Value>(client, query, variables));

/**
 * Returns the only root field of a mutation. Throws if the field is empty or the reply contains an error. The mutation may be
 * sent several times, so call this inside `saveAndCheck`.
 */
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

/** Throws if there is no client because the service's URL is not configured. */
export function requireClient(client: AxiosInstance | undefined): AxiosInstance {
  if (!client) throw new Error('The service has no address');
  return client;
}
