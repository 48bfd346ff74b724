import { randomUUID } from 'node:crypto';
import { Refusal } from '../core/replies';
import { memory } from '../core/state';
import type { Request, Service } from '../core/types';
import { type Customer, customers } from '../data/customers';

const TOKEN_LIFETIME_MS = 60 * 60 * 1000;

type Session = {
  sessionId: string;
  customer: Customer;
  idToken: string;
  accessToken: string;
  expiresAt: number;
};

const state = memory(() => ({ sessions: [] as Session[], clockAheadMs: 0 }));

const now = () => Date.now() + state.clockAheadMs;

const newTokens = (lifetimeMs: number) => ({
  idToken: `id-${randomUUID()}`,
  accessToken: `access-${randomUUID()}`,
  expiresAt: now() + lifetimeMs,
});

export function openSession(customer: Customer = customers[0], lifetimeMs = TOKEN_LIFETIME_MS): Session {
  const session = { sessionId: randomUUID(), customer, ...newTokens(lifetimeMs) };
  state.sessions.push(session);
  return session;
}

export const openSessions = (): readonly Session[] => state.sessions;

/** Makes all tokens expire. The sessions can still be renewed. */
export function expireTokens() {
  state.clockAheadMs += TOKEN_LIFETIME_MS;
}

/** Ends all sessions. They can't be renewed. */
export function revokeSessions() {
  state.sessions = [];
}

const bearerOf = (request: Request) => request.headers.authorization?.replace(/^Bearer /, '');

export const customerOfToken = (idToken: string | undefined): Customer | undefined =>
  state.sessions.find((session) => session.idToken === idToken && session.expiresAt > now())?.customer;

/** The customer who sent the request, or undefined for a guest. */
export const customerOf = (request: Request) => customerOfToken(bearerOf(request));

export function requireCustomer(request: Request): Customer {
  const customer = customerOf(request);
  if (!customer) throw new Refusal(401, 'Unauthorized');
  return customer;
}

function requireSession(request: Request) {
  const session = state.sessions.find(({ sessionId }) => sessionId === bearerOf(request));
  if (!session) throw new Refusal(401, 'Unauthorized');
  return session;
}

export const auth: Service = {
  graphql: [
    {
      endpoints: ['auth'],
      schema: `
        type Session { userId: String!, accessToken: String!, idToken: String!, sessionId: String!, expiresIn: String! }
        type LogoutResult { status: String!, message: String! }
        extend type Query { getSession(refresh: Boolean!): Session! }
        extend type Mutation { logout: LogoutResult! }
      `,
      resolvers: {
        getSession({ refresh }: { refresh: boolean }, request) {
          const session = requireSession(request);
          if (refresh) Object.assign(session, newTokens(TOKEN_LIFETIME_MS));
          return {
            ...session,
            userId: session.customer.id,
            expiresIn: new Date(session.expiresAt).toISOString(),
          };
        },
        logout(_: object, request) {
          const ended = requireSession(request);
          state.sessions = state.sessions.filter((session) => session !== ended);
          return { status: 'success', message: 'Logged out' };
        },
      },
    },
  ],
};
