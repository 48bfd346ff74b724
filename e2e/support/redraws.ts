import type { Page } from '@playwright/test';

/**
 * Marks the page as it is. `redrawnIn` then counts the elements that React has made or drawn again since: it keeps
 * an element's props on its node, and a render gives it new ones.
 */
export const watchRedraws = (page: Page) =>
  page.evaluate(`{
    const key = Object.keys(document.querySelector('#root > div')).find((name) => name.startsWith('__reactProps'));
    const marked = new Map([...document.querySelectorAll('#root *')].map((node) => [node, node[key]]));
    window.redrawnIn = (selector) =>
      [...document.querySelectorAll(selector + ' *')].filter((node) => node[key] !== marked.get(node)).length;
    undefined;
  }`);

export const redrawnIn = (page: Page, selector: string) =>
  page.evaluate<number>(`redrawnIn(${JSON.stringify(selector)})`);
