import type { Page } from '@playwright/test';

/** Where text is set in its own typeface, once that has come, it may give way by so much. */
const TYPEFACE = 10;

/**
 * Notes what moves in view though nobody has touched it, by the browser's own account, which leaves out what a scroll or a
 * transform moves. A rectangle is what can be seen of it.
 */
const WATCH = `
  window.moves = [];
  const nameOf = (node) => {
    const element = node?.nodeType === 1 ? node : node?.parentElement;
    const place = element?.closest('[data-testid]')?.dataset.testid ?? '';
    return place + ' "' + (element?.innerText ?? '').slice(0, 40).replaceAll('\\n', ' ') + '"';
  };
  const textOf = ({ x, y, width, height }) => width && height ? Math.round(x) + ',' + Math.round(y) : 'out of view';
  new PerformanceObserver((list) => {
    for (const { sources, hadRecentInput, startTime } of list.getEntries())
      for (const { node, previousRect: from, currentRect: to } of sources) {
        const wasInView = Math.min(from.width, from.height) > 2;
        const distance = Math.max(Math.abs(from.x - to.x), Math.abs(from.y - to.y));
        if (hadRecentInput || !wasInView || distance < ${TYPEFACE}) continue;
        window.moves.push(Math.round(startTime) + ' ms: ' + nameOf(node) + ' from ' + textOf(from) + ' to ' + textOf(to));
      }
  }).observe({ type: 'layout-shift', buffered: true });
`;

export const watchMoves = (page: Page) => page.addInitScript(WATCH);

/** What has moved by itself since the last call. */
export const movesIn = (page: Page) => page.evaluate<string[]>('moves.splice(0)');
