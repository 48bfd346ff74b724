export type Request = {
  method: string;
  url: URL;
  /** The header names are in lower case. */
  headers: Record<string, string>;
  body: string;
  /** The body as raw bytes, for uploaded files. */
  bytes: Uint8Array;
};

export type Reply = { status: number; headers: Record<string, string>; body: string | Uint8Array };

export type Route = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** ":name" matches one segment of the path. "*name" at the end matches the rest of the path. */
  path: string;
  answer(request: Request, params: Record<string, string>): Reply | Promise<Reply>;
};

export const graphqlEndpoints = {
  auth: '/auth/api/v1/graphql',
  user: '/user/api/v1/graphql',
  marketplace: '/marketplace/api/v1/graphql',
  product: '/product/api/v1/graphql',
  basket: '/basket/api/v1/graphql',
  campaign: '/campaign/api/v1/graphql',
  checkout: '/checkout/api/v1/graphql',
  storefront: '/api/2021-10/graphql.json',
} as const;

export type Endpoint = keyof typeof graphqlEndpoints;

/** The types, queries and mutations that a service adds to the schema of one or more endpoints. */
export type GraphqlFields = {
  endpoints: Endpoint[];
  /**
   * GraphQL types. Queries and mutations are added with `extend type Query` and `extend type Mutation`. The scalar `JSON` is
   * already defined.
   */
  schema: string;
  /**
   * The functions that return the result of each query and mutation. For a nested field with arguments, the result contains
   * another function.
   */
  resolvers: Record<string, (args: never, request: Request) => unknown>;
};

export type Service = { routes?: Route[]; graphql?: GraphqlFields[] };
