import { readFile } from 'node:fs/promises';
import { withJoiners } from '../../src/localisation/wholeWords/words';
import { PAGE_BRIDGE } from '../../src/platform/webView/pageBridge';
import { html, json } from '../core/replies';
import type { Request, Route } from '../core/types';
import { Markup, markup } from './markup';
import { STYLES } from './styles';

export type Visit = {
  request: Request;
  params: Record<string, string>;
  language: 'en' | 'th';
  /** Returns the text in the visitor's language. */
  say(english: string, thai: string): string;
};

type Content = { title: string; body: Markup; status?: number; bodyClass?: string };
type AppMessage = { type: string; status: 'SUCCESS'; data?: object };

export const message = (type: string, data?: object): AppMessage => ({ type, status: 'SUCCESS', data });

/** The attributes of a button that sends a message to the app. */
export const tells = (type: string, data?: object) =>
  markup`type="button" data-tell="${JSON.stringify(message(type, data))}"`;

/** The reply to a form: a message that the page sends to the app, and the URL that the page then opens. */
export const formReply = (tell: AppMessage, next?: string) => json({ tell, next });
export const formOf = (request: Request) => new URLSearchParams(request.body);

const PAGE_SCRIPT = `
const tell = (text) => window.ReactNativeWebView?.postMessage(text);
addEventListener('click', ({ target }) => {
  const button = target.closest('[data-tell]');
  if (button) tell(button.dataset.tell);
});
addEventListener('submit', async (event) => {
  event.preventDefault();
  const { target: form, submitter } = event;
  const body = new URLSearchParams(new FormData(form, submitter));
  const warning = document.querySelector('[role=alert]');
  const warn = (textContent) => Object.assign(warning, { textContent, hidden: false });
  warning.hidden = submitter.disabled = true;
  try {
    const reply = await fetch(location.href, { method: 'POST', body });
    if (!reply.ok) throw new Error(reply.statusText);
    const answer = await reply.json();
    for (const told of [answer.tell ?? []].flat()) tell(JSON.stringify(told));
    if (answer.warning) warn(answer.warning);
    // The button stays disabled until the next page has loaded.
    if (answer.next) return location.replace(answer.next);
  } catch {
    warn(document.body.dataset.failure);
  }
  submitter.disabled = false;
});`;

/**
 * Texts of 20 characters or more. They may wrap, so `withJoiners` keeps their Thai words whole. Shorter texts fit on one line.
 */
const LONG_TEXTS = />[^<]{20,}/g;

function layOut({ language, say }: Visit, { title, body, status, bodyClass }: Content) {
  const whole = markup`<!doctype html>
<html lang="${language}">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <meta name="referrer" content="no-referrer">
  <title>${title}</title>
  <script>${new Markup(PAGE_BRIDGE + PAGE_SCRIPT)}</script>
  <style>${new Markup(STYLES)}</style>
</head>
<body class="${bodyClass}" data-failure="${say('That did not go through. Please try again.', 'ทำรายการไม่สำเร็จ กรุณาลองอีกครั้ง')}">
  ${new Markup(body.text.replace(LONG_TEXTS, withJoiners))}
  <p role="alert" hidden></p>
</body>
</html>`;
  return html(whole.text, status);
}

/**
 * Creates the routes of a page: under "/en", under "/th" and without a language. Without a language in the path or a `locale`
 * in the query, the page is in Thai, as on the retailer's websites.
 */
export function page(
  path: string,
  show: (visit: Visit) => Content,
  { site = '', submit }: { site?: string; submit?: (visit: Visit) => ReturnType<Route['answer']> } = {},
): Route[] {
  return ['/en', '/th', ''].flatMap((prefix) => {
    const route = (
      method: Route['method'],
      answer: (visit: Visit) => ReturnType<Route['answer']>,
    ): Route => ({
      method,
      path: site + prefix + path,
      answer(request, params) {
        const language = (prefix.slice(1) || request.url.searchParams.get('locale'))?.startsWith('en')
          ? 'en'
          : 'th';
        return answer({
          request,
          params,
          language,
          say: (english, thai) => (language === 'en' ? english : thai),
        });
      },
    });
    return [route('GET', (visit) => layOut(visit, show(visit))), ...(submit ? [route('POST', submit)] : [])];
  });
}

export const fontRoutes = ['400Regular', '600SemiBold'].map(
  (weight): Route => ({
    method: 'GET',
    path: `/fonts/${weight}`,
    answer: async () => ({
      status: 200,
      headers: { 'content-type': 'font/ttf', 'cache-control': 'max-age=86400' },
      body: await readFile(
        require.resolve(`@expo-google-fonts/noto-sans-thai/${weight}/NotoSansThai_${weight}.ttf`),
      ),
    }),
  }),
);
