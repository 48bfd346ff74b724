import type { Page } from '@playwright/test';

export const SLOWDOWN = 4;

export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

/** An expression for the page: the time of the first frame after `selector` has appeared. */
export const frameAfter = (selector: string) => `new Promise((resolve) => {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(${JSON.stringify(selector)})) return;
    observer.disconnect();
    requestAnimationFrame(() => resolve(performance.now()));
  });
  observer.observe(document, { childList: true, subtree: true });
})`;

export const byTestId = (id: string) => `[data-testid="${id}"]`;
