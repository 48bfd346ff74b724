/*
 * Opens stories and performs drags for the tests. Both drags start at the point from `centreOf`
 * and cover the distance in `STEPS` moves; positive values go right and down. `swipe` sends touch
 * events through a Chrome DevTools session, so it needs a Chromium browser, while `dragWithMouse`
 * uses Playwright's mouse.
 */
import type { Locator, Page } from '@playwright/test';

export const openStory = (page: Page, component: string, story: string) =>
  page.goto(`/#${component}/${encodeURIComponent(story)}`);

/** Returns the centre of `target`, once it has stopped moving. */
async function centreOf(target: Locator) {
  // A trial hover waits until the element is visible, stable and uncovered, but does not move the
  // pointer.
  await target.hover({ trial: true });
  const box = await target.boundingBox();
  if (!box) throw new Error('Nothing to touch');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

const STEPS = 12;

/** Moves one finger over the screen. */
export async function swipe(target: Locator, across: number, down: number) {
  const { x, y } = await centreOf(target);
  const session = await target.page().context().newCDPSession(target.page());
  // `share` is the part of the distance covered: with `across` −170, step 6 of 12 touches at x −
  // 85.
  const touch = (type: 'touchStart' | 'touchMove', share: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: x + across * share, y: y + down * share }],
    });

  await touch('touchStart', 0);
  for (let step = 1; step <= STEPS; step++) await touch('touchMove', step / STEPS);
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

export async function dragWithMouse(target: Locator, across: number, down: number) {
  const { x, y } = await centreOf(target);
  const { mouse } = target.page();
  await mouse.move(x, y);
  await mouse.down();
  await mouse.move(x + across, y + down, { steps: STEPS });
  await mouse.up();
}
