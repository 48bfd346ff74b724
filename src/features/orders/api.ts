import type { DefaultContext, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { isAxiosError } from 'axios';
import { apolloClient } from '@/clients/registry';
import { restClient } from '@/clients/restClients';
import { CDS_REST_API_URL } from '@/configuration/configKeys';
import { PACKED_ORDER_CANCELLATION_ERROR_CODE } from '@/configuration/constants/values';

/** Runs a query and returns its `field`. Throws if the reply lacks this field. */
export async function ask<Data, Field extends keyof Data & string>(
  query: TypedDocumentNode<Data>,
  field: Field,
  variables: OperationVariables,
  context?: DefaultContext,
) {
  const { data, error } = await apolloClient.query({ query, variables, context });
  const result = (data as Data | undefined)?.[field];
  if (!result) throw error ?? new Error(`The reply holds no ${field}`);
  return result;
}

/** `accessToken` is the complete value of the `Authorization` header. */
type Post = { url: string; accessToken: string; body: object };

const post = ({ url, accessToken, body }: Post) =>
  restClient(CDS_REST_API_URL).post(url, body, { headers: { Authorization: accessToken } });

function refuseIfPacked(reply?: { data?: { statusCode?: number } }) {
  if (reply?.data?.statusCode === PACKED_ORDER_CANCELLATION_ERROR_CODE)
    throw PACKED_ORDER_CANCELLATION_ERROR_CODE;
}

/**
 * Cancels an order. Throws `PACKED_ORDER_CANCELLATION_ERROR_CODE` if the order is already being packed. In this case, the HTTP
 * status of the reply may be a success or an error.
 */
export async function cancelOrder(request: Post) {
  const reply = await post(request).catch((failure) => {
    if (isAxiosError(failure)) refuseIfPacked(failure.response);
    throw failure;
  });
  refuseIfPacked(reply);
  return reply;
}

export const submitOrderFeedback = post;
