import { type Fault, meetFault, record, type Selector, selects, traffic } from './core/faults';
import { createGraphql } from './core/graphql';
import { Refusal, refusal } from './core/replies';
import { answerRoute } from './core/router';
import { resetMemory } from './core/state';
import { type Endpoint, graphqlEndpoints, type Reply, type Request } from './core/types';
import { asPage } from './pages/failure';
import { services } from './services';

const graphql = createGraphql(services);
const routes = services.flatMap((service) => service.routes ?? []);
const endpoints = Object.keys(graphqlEndpoints) as Endpoint[];

async function serve(request: Request, endpoint?: Endpoint): Promise<Reply> {
  try {
    return await (endpoint ? graphql.answer(endpoint, request) : answerRoute(routes, request));
  } catch (failure) {
    if (failure instanceof Refusal) return refusal(failure.statusCode, failure.message, failure.details);
    console.error(failure);
    return refusal(500, 'The sample back end failed');
  }
}

/** The sample back end without a network socket. `server.ts` adds the socket. Unit tests call `answer` directly. */
export const backend = {
  /** Handles a request. Returns null if a fault closes the connection without a reply. */
  async answer(request: Request): Promise<Reply | null> {
    const endpoint = endpoints.find((name) => graphqlEndpoints[name] === request.url.pathname);
    const reply = await meetFault(record(request, endpoint !== undefined), () => serve(request, endpoint));
    return reply && asPage(request, reply);
  },

  /**
   * Simulates a fault, such as an error, a delay or a lost connection. If several faults match a request, the newest one
   * applies. Returns a function that ends the fault.
   */
  fault(fault: Fault) {
    const active = { ...fault };
    traffic.faults.push(active);
    return () => {
      active.times = 0;
    };
  },

  received: (on: Selector = '/') => traffic.received.filter((request) => selects(on, request)),
  reset: resetMemory,
  schemaOf: graphql.schemaOf,
  endpoints,
};
