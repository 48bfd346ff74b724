import { ApolloLink, HttpLink, ServerError } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { catchError, of, throwError } from 'rxjs';
import { UNAUTHORIZED_ERROR } from '@/configuration/constants/values';
import { READING, sendRequest } from './sendRequest';

const REFUSAL: ApolloLink.Result = { data: null, errors: [{ message: UNAUTHORIZED_ERROR }] };

/**
 * Returns the GraphQL reply in a failed request. For status 401 without a GraphQL reply, returns an "Unauthorized" error,
 * because a gateway may refuse a token in this way.
 */
function graphqlReplyIn(failure: unknown): ApolloLink.Result | undefined {
  if (!ServerError.is(failure)) return undefined;
  try {
    const reply = JSON.parse(failure.bodyText);
    if (Array.isArray(reply.errors) && reply.errors.length > 0) return reply;
  } catch {
    // The body is an error page, not JSON.
  }
  return failure.statusCode === 401 ? REFUSAL : undefined;
}

/** Treats a body with GraphQL errors as a reply, whatever its HTTP status, so that the request is not sent again. */
const errorBodiesAsReplies = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((failure) => {
      const reply = graphqlReplyIn(failure);
      return reply ? of(reply) : throwError(() => failure);
    }),
  ),
);

const queriesAsReading = new SetContextLink((_, { operationType }) =>
  operationType === 'query' ? { fetchOptions: READING } : {},
);

/** Creates the last Apollo link of every GraphQL client, which sends the request. */
export const createHttpLink = (uri: string | undefined, headers?: Record<string, string>) =>
  ApolloLink.from([
    errorBodiesAsReplies,
    queriesAsReading,
    new HttpLink({ uri, headers, fetch: sendRequest, includeUnusedVariables: true }),
  ]);
