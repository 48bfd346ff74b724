import { ApolloLink } from '@apollo/client';

let logouts = 0;

/** At a logout: what becomes of the requests that are still open is no concern of whoever comes next. */
export function disownOpenRequests() {
  logouts += 1;
}

/** Gives a function that tells whether there has been a logout since. */
export function watchForLogout() {
  const before = logouts;
  return () => logouts !== before;
}

export const ownerLink = new ApolloLink((operation, forward) => {
  operation.setContext({ hasLoggedOut: watchForLogout() });
  return forward(operation);
});

/** Such a request is not sent again, and its failure shows nothing and ends no session. Its caller still hears. */
export const isDisowned = (operation: ApolloLink.Operation): boolean => operation.getContext().hasLoggedOut();
