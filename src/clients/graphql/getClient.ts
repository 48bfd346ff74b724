import { ApolloClient, ApolloLink, CombinedGraphQLErrors } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { RetryLink } from '@apollo/client/link/retry';
import { throwError, timeout } from 'rxjs';
import { WAIT_FOR_RESPONSE_TIMEOUT } from '@/configuration/appConstants';
import { type ConfigKey, currentEnvConfig } from '@/configuration/environment';
import { commonPersistedCache } from '../cache';
import { requestHeaders, type Token } from '../requestHeaders';
import { createHttpLink } from '../transport';
import { errorHandler } from './errorHandler';
import { isUnanswered, showUnreachable, TIMEOUT_EXCEEDED } from './networkError';
import { isDisowned, ownerLink } from './openRequests';

const headerLink = (token: Token) =>
  new SetContextLink((context) => {
    const headers = requestHeaders(token);
    return { headers: { ...context.headers, ...headers, locale: headers['x-app-language'] } };
  });

const errorLink = new ErrorLink(({ error, operation }) => {
  if (isDisowned(operation)) return;
  if (CombinedGraphQLErrors.is(error)) {
    for (const each of error.errors) errorHandler(operation, each);
  } else if (!operation.getContext().quiet) {
    // A screen shows a failed read itself; a change that met a gateway's error page would fail unseen.
    if (isUnanswered(error) || operation.operationType === 'mutation') void showUnreachable(error);
  }
});

const mayRepeat = (operation: ApolloLink.Operation) =>
  !operation.getContext().sendOnce && !isDisowned(operation);

const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({ first: WAIT_FOR_RESPONSE_TIMEOUT, with: () => throwError(() => new Error(TIMEOUT_EXCEEDED)) }),
  ),
);

/** A query gives what data came together with its `error`, and never throws; a mutation throws. */
export const getClient = (urlKey: ConfigKey, token?: Token) =>
  new ApolloClient({
    devtools: { enabled: false },
    link: ApolloLink.from([
      ownerLink,
      headerLink(token),
      errorLink,
      new RetryLink({ attempts: { retryIf: (_, operation) => mayRepeat(operation) } }),
      timeoutLink,
      createHttpLink(currentEnvConfig[urlKey]),
    ]),
    cache: commonPersistedCache,
    defaultOptions: {
      query: { fetchPolicy: 'no-cache', errorPolicy: 'all' },
      mutate: { fetchPolicy: 'no-cache' },
    },
  });
