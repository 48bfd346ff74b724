import { ServerError } from '@apollo/client';
import { isUnanswered } from '@/clients/graphql/networkError';
import { authServiceClient, userServiceClient } from '@/clients/registry';
import { GET_CUSTOMER_DETAILS } from '@/features/account/documents';
import { GET_SESSION, LOG_OUT } from './documents';
import type { Session, SessionRequest } from './types';

export async function fetchSession({ refresh, quiet }: SessionRequest): Promise<Session | undefined> {
  const { data, error } = await authServiceClient.query({
    query: GET_SESSION,
    variables: { refresh },
    context: { quiet },
  });
  if (data?.getSession) {
    const { accessToken, idToken, sessionId, expiresIn } = data.getSession;
    return { accessToken, idToken, sessionId, expiresIn };
  }
  if (error) throw error;
}

/** Nothing when the service refuses or knows no such customer. It throws when the service is out of reach. */
export async function fetchCustomer(isSegmentBasedTargetEnabled: boolean, quiet?: boolean) {
  const { data, error } = await userServiceClient.query({
    query: GET_CUSTOMER_DETAILS({ isSegmentBasedTargetEnabled }),
    context: { quiet },
  });
  if (isUnanswered(error) || (ServerError.is(error) && error.statusCode >= 500)) throw error;
  return data?.getUserDetails;
}

/** Tells whether the service ended the session. */
export const endSession = () =>
  authServiceClient.mutate({ mutation: LOG_OUT }).then(
    () => true,
    () => false,
  );
