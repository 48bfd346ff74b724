import type { Reply, Request } from './types';

export const json = (value: unknown, status = 200): Reply => ({
  status,
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(value),
});

export const html = (body: string, status = 200): Reply => ({
  status,
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body,
});

export const refusal = (statusCode: number, message: string, details?: object) =>
  json({ statusCode, message, ...details }, statusCode);

/**
 * An error that routes and resolvers throw to refuse a request. A route replies with the HTTP status `statusCode`, a resolver
 * with a GraphQL error. `details`, such as an `errorCode`, are added to the reply.
 */
export class Refusal extends Error {
  readonly extensions: object;

  constructor(
    readonly statusCode: number,
    message: string,
    readonly details: object = {},
  ) {
    super(message);
    const code =
      statusCode === 401 ? 'UNAUTHENTICATED' : statusCode < 500 ? 'BAD_USER_INPUT' : 'INTERNAL_SERVER_ERROR';
    this.extensions = { code, exception: { response: { statusCode, message, ...details } }, ...details };
  }
}

export function jsonBody<Body>(request: Request): Body {
  try {
    return JSON.parse(request.body);
  } catch {
    throw new Refusal(400, 'The body is not JSON');
  }
}
