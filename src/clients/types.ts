import '@apollo/client';

/** The kind of consumer that the client library serves. */
export enum Platform {
  WEB = 'WEB',
  APP = 'APP',
}

declare module '@apollo/client' {
  namespace ApolloClient.DeclareDefaultOptions {
    interface Query {
      errorPolicy: 'all';
    }
  }

  interface DefaultContext {
    /** The customer did not ask for this call, so a failed connection shows no message, nor does a query's error. */
    quiet?: boolean;
  }
}
