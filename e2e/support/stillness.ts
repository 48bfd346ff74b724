import type { Page } from '@playwright/test';

/** Movements by fewer pixels than this are ignored, because text moves a little when its font has loaded. */
const TYPEFACE = 10;

/**
 * Records the elements that move although the customer has not touched the screen. Movements through scrolling or transforms
 * are not recorded.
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

/** Returns what has moved since the last call. */
export const movesIn = (page: Page) => page.evaluate<string[]>('moves.splice(0)');
