import '@apollo/client';

/** The kind of application that uses the client library. */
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
    /** If true, a failed connection or a query's error shows no message, because the customer did not ask for this call. */
    quiet?: boolean;
  }
}
