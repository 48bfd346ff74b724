import { json, Refusal, refusal } from './replies';
import { memory } from './state';
import type { Reply, Request } from './types';

/** A request that the back end has received. Only GraphQL requests have an `operation` and `variables`. */
export type Received = Request & { operation?: string; variables?: Record<string, unknown> };

/**
 * Selects the requests that a simulated fault affects: the name of a GraphQL operation, or a part of a URL's path that begins
 * with "/". For an operation without a name, use the name of its first field. "/" alone selects all requests.
 */
export type Selector = string;

export type Fault = {
  on: Selector;
  /** If set, the fault applies only to requests with this HTTP method. */
  method?: string;
  /** The HTTP status of `reply`. Without a `reply`, an error with this status is sent. */
  status?: number;
  delayMs?: number;
  /** Delays the reply until this promise settles. */
  until?: Promise<unknown>;
  /** Closes the connection without a reply. */
  drop?: boolean;
  /** Handles the request as usual, but then closes the connection without a reply. */
  loseReply?: boolean;
  /** Sends this JSON instead of the service's reply. */
  reply?: unknown;
  /** Changes the service's JSON reply in place, or returns another reply. */
  change?: (reply: never) => unknown;
  /** How many requests the fault applies to. If absent, it applies to all. */
  times?: number;
  /**
   * If set, the fault applies only once to each GraphQL operation or path. The set contains the operations and paths that have
   * already failed.
   */
  once?: Set<string>;
};

const MESSAGES: Record<number, string> = { 401: 'Unauthorized', 503: 'Service Unavailable' };
const FAILED = { en: 'The request failed', th: 'คำขอไม่สำเร็จ' };
const RECEIVED_LIMIT = 2000;
/**
 * Finds the first field of a GraphQL document, which serves as the name of an operation without a name. The document may begin
 * with fragments.
 */
const ROOT_FIELD = /(?:^\s*|\b(?:query|mutation)\b[^{]*)\{\s*(\w+)/;

export const traffic = memory(() => ({ faults: [] as Fault[], received: [] as Received[] }));

export const selects = (on: Selector, request: Received) =>
  on.startsWith('/') ? request.url.pathname.includes(on) : request.operation === on;

export function record(request: Request, isGraphql: boolean): Received {
  const received: Received = { ...request };
  if (isGraphql) {
    try {
      const { operationName, query, variables } = JSON.parse(request.body);
      Object.assign(received, { operation: operationName || ROOT_FIELD.exec(query)?.[1] || '', variables });
    } catch {
      // The body is not valid JSON. The GraphQL endpoint will refuse the request.
    }
  }
  if (traffic.received.push(received) > RECEIVED_LIMIT) traffic.received.shift();
  return received;
}

function refuse(status: number, request: Received): Reply {
  const failed = FAILED[request.headers['x-app-language'] === 'th' ? 'th' : 'en'];
  const { message, extensions } = new Refusal(status, MESSAGES[status] ?? failed);
  if (request.operation === undefined) return refusal(status, message);
  return json({ data: null, errors: [{ message, extensions, path: [request.operation] }] }, status);
}

function changed(reply: Reply, change: NonNullable<Fault['change']>): Reply {
  if (!reply.headers['content-type']?.includes('json')) return reply;
  const body = JSON.parse(String(reply.body));
  return { ...reply, body: JSON.stringify(change(body as never) ?? body) };
}

const nameOf = ({ operation, url }: Received) => operation ?? url.pathname;

/**
 * Handles a request with `serve`, and applies the newest fault that matches the request. Returns null if the fault closes the
 * connection.
 */
export async function meetFault(request: Received, serve: () => Promise<Reply>): Promise<Reply | null> {
  const fault = traffic.faults.findLast(
    ({ on, times, once, method = request.method }) =>
      times !== 0 && !once?.has(nameOf(request)) && method === request.method && selects(on, request),
  );
  if (!fault) return serve();
  fault.once?.add(nameOf(request));
  if (fault.times) fault.times -= 1;
  if (fault.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
  await fault.until;
  if (fault.loseReply) await serve();
  if (fault.drop || fault.loseReply) return null;
  if (fault.reply !== undefined) return json(fault.reply, fault.status);
  if (fault.change) return changed(await serve(), fault.change);
  return fault.status ? refuse(fault.status, request) : serve();
}
