import type { Page } from '@playwright/test';

/**
 * Remembers the current state of the page. `redrawnIn` then counts the elements that React has created or rendered since. React
 * stores an element's props on its DOM node, and each render replaces them with a new object.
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
