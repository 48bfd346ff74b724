import { ApolloLink, HttpLink, ServerError } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { catchError, of, throwError } from 'rxjs';
import { UNAUTHORIZED_ERROR } from '@/configuration/constants/values';
import { READING, sendRequest } from './sendRequest';

const REFUSAL: ApolloLink.Result = { data: null, errors: [{ message: UNAUTHORIZED_ERROR }] };

/** A gateway may refuse a token with the bare status. */
function graphqlReplyIn(failure: unknown): ApolloLink.Result | undefined {
  if (!ServerError.is(failure)) return undefined;
  try {
    const reply = JSON.parse(failure.bodyText);
    if (Array.isArray(reply.errors) && reply.errors.length > 0) return reply;
  } catch {
    // An error page.
  }
  return failure.statusCode === 401 ? REFUSAL : undefined;
}

/** A body with GraphQL errors is an answer whatever its HTTP status, and must not be sent again. */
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

/** The last step of every GraphQL client. */
export const createHttpLink = (uri: string | undefined, headers?: Record<string, string>) =>
  ApolloLink.from([
    errorBodiesAsReplies,
    queriesAsReading,
    new HttpLink({ uri, headers, fetch: sendRequest, includeUnusedVariables: true }),
  ]);
