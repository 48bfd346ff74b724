import { json, Refusal, refusal } from './replies';
import { memory } from './state';
import type { Reply, Request } from './types';

/** What the back end was sent. `operation` and `variables` are those of a GraphQL request. */
export type Received = Request & { operation?: string; variables?: Record<string, unknown> };

/** Names requests: a GraphQL operation's name (an unnamed one's first field), or a text that the path contains ("/" for all). */
export type Selector = string;

export type Fault = {
  on: Selector;
  /** Meets only requests with this HTTP method. */
  method?: string;
  /** Refuses with this status: 401 is "Unauthorized". */
  status?: number;
  delayMs?: number;
  /** Holds the reply back until this settles. */
  until?: Promise<unknown>;
  /** Closes the connection without a reply. */
  drop?: boolean;
  /** Does the work, and then closes the connection without a reply. */
  loseReply?: boolean;
  /** Answers with this JSON in place of the service's reply. */
  reply?: unknown;
  /** Changes the service's own JSON reply, or gives another. */
  change?: (reply: never) => unknown;
  /** How many requests it meets; all of them when absent. */
  times?: number;
  /** Meets each operation and each path once. It holds the names of those that it has met. */
  once?: Set<string>;
};

const MESSAGES: Record<number, string> = { 401: 'Unauthorized', 503: 'Service Unavailable' };
const FAILED = { en: 'The request failed', th: 'คำขอไม่สำเร็จ' };
const RECEIVED_LIMIT = 2000;
/** An operation without a name goes by its first field. Fragments may stand before it. */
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
      // The endpoint refuses such a body itself.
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

/** What a fault makes of a request: a reply, or null for a dropped connection. */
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
