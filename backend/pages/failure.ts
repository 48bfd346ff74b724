import { PAGE_BRIDGE } from '../../src/platform/webView/pageBridge';
import { html } from '../core/replies';
import type { Reply, Request } from '../core/types';
import { Markup, markup } from './markup';

/** Replaces a JSON error by an HTML page if a browser has opened the URL as a page. The app and scripts get the JSON. */
export function asPage(request: Request, reply: Reply): Reply {
  if (reply.status < 400 || !reply.headers['content-type']?.includes('json')) return reply;
  if (!request.headers.accept?.startsWith('text/html')) return reply;
  const { message } = JSON.parse(String(reply.body));
  const body = markup`<!doctype html><meta charset="utf-8"><title>${reply.status}</title>
    <script>${new Markup(PAGE_BRIDGE)}</script><h1>${reply.status}</h1><p>${message}</p>`;
  return html(body.text, reply.status);
}
