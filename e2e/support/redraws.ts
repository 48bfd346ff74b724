import type { Page } from '@playwright/test';

/**
 * Starts to count renders. `redrawnIn` returns how many elements React has rendered since this call. Each render replaces the
 * props object on the DOM node, so the function compares these objects.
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
