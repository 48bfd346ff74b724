/*
 * Answers GraphQL requests for several endpoints, each with its own schema. The schema and
 * resolvers of an endpoint are joined from the shares of all services that name it, on first use,
 * and then kept for later requests.
 */
import { buildSchema, type GraphQLSchema, graphql } from 'graphql';
import { json, jsonBody } from './replies';
import type { Endpoint, Request, Service } from './types';

/**
 * The shares use `extend type`, which needs an existing type, and a GraphQL type needs at least
 * one field. `health` is that field.
 */
const BASE_SCHEMA = 'scalar JSON  type Query { health: String }  type Mutation { health: String }';

type Operation = { query: string; operationName?: string; variables?: Record<string, unknown> };
type Api = { schema: GraphQLSchema; rootValue: object };

/**
 * If two shares define a resolver with the same name, the later one replaces the earlier one.
 */
function buildApi(services: Service[], endpoint: Endpoint): Api {
  const shares = services
    .flatMap((service) => service.graphql ?? [])
    .filter((share) => share.endpoints.includes(endpoint));
  return {
    schema: buildSchema([BASE_SCHEMA, ...shares.map((share) => share.schema)].join('\n')),
    rootValue: Object.assign({ health: () => 'ok' }, ...shares.map((share) => share.resolvers)),
  };
}

export function createGraphql(services: Service[]) {
  const apis: Partial<Record<Endpoint, Api>> = {};
  const apiOf = (endpoint: Endpoint) => {
    apis[endpoint] ??= buildApi(services, endpoint);
    return apis[endpoint];
  };

  return {
    schemaOf: (endpoint: Endpoint) => apiOf(endpoint).schema,

    async answer(endpoint: Endpoint, request: Request) {
      // Throws a `Refusal` with status 400 if the body is not JSON, before any schema is built.
      const { query, operationName, variables } = jsonBody<Operation>(request);
      // Resolvers are functions on `rootValue`. They receive the arguments first and then
      // `contextValue`, which is the request.
      const result = await graphql({
        ...apiOf(endpoint),
        source: query,
        operationName,
        variableValues: variables,
        contextValue: request,
      });
      // Replies with 400 if the query or its variables do not match the schema. The result then has no `data`.
      return json(result, 'data' in result ? 200 : 400);
    },
  };
}
