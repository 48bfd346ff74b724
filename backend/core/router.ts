/*
 * Finds the route for a request by method and path, and passes it the decoded parameters. The
 * first match in the list wins, so a specific path must come before a general one.
 */
import { Refusal } from './replies';
import type { Request, Route } from './types';

function paramsOf(route: Route, request: Request): Record<string, string> | undefined {
  if (route.method !== request.method) return undefined;
  // Special characters are escaped first, because the later steps insert groups that must stay
  // unescaped. "/shops/:id" matches "/shops/a%20b" with the `id` "a b", but not "/shops/a/b".
  const pattern = route.path
    .replace(/[.+?^${}()|[\]\\]/g, '\\$&')
    .replace(/\/:(\w+)/g, '/(?<$1>[^/]+)')
    .replace(/\*(\w+)$/, '(?<$1>.*)');
  const match = request.url.pathname.match(`^${pattern}$`);
  if (!match) return undefined;
  return Object.fromEntries(
    Object.entries(match.groups ?? {}).map(([name, text]) => [name, decodeURIComponent(text)]),
  );
}

export function answerRoute(routes: Route[], request: Request) {
  for (const route of routes) {
    const params = paramsOf(route, request);
    if (params) return route.answer(request, params);
  }
  throw new Refusal(404, `Nothing answers ${request.method} ${request.url.pathname}`);
}
