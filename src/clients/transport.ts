import { ApolloLink, HttpLink, ServerError } from '@apollo/client';
import { catchError, of, throwError } from 'rxjs';
import { sendRequest } from './sendRequest';

function graphqlReplyIn(failure: unknown): ApolloLink.Result | undefined {
  if (!ServerError.is(failure)) return undefined;
  try {
    const reply = JSON.parse(failure.bodyText);
    return Array.isArray(reply.errors) && reply.errors.length > 0 ? reply : undefined;
  } catch {
    return undefined;
  }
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

/** The last step of every GraphQL client. */
export const createHttpLink = (uri: string | undefined, headers?: Record<string, string>) =>
  errorBodiesAsReplies.concat(
    new HttpLink({ uri, headers, fetch: sendRequest, includeUnusedVariables: true }),
  );
