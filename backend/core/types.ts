export type Request = {
  method: string;
  url: URL;
  /** Names in lower case. */
  headers: Record<string, string>;
  body: string;
  /** The body as it came, for uploads. */
  bytes: Uint8Array;
};

export type Reply = { status: number; headers: Record<string, string>; body: string | Uint8Array };

export type Route = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** ":name" matches one segment and a closing "*name" the rest. */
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

/** One service's share of the schema of one or more endpoints. */
export type GraphqlFields = {
  endpoints: Endpoint[];
  /** Types, with `extend type Query` and `extend type Mutation`. The scalar `JSON` is there already. */
  schema: string;
  /** By root field. A nested field that takes arguments is a function in the value returned. */
  resolvers: Record<string, (args: never, request: Request) => unknown>;
};

export type Service = { routes?: Route[]; graphql?: GraphqlFields[] };
