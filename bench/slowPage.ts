import type { Locator, Page } from '@playwright/test';

export const SLOWDOWN = 4;
const FRAMES = 400;
const POINTS_A_FRAME = 20;
/**
 * A frame is late if more than this time has passed since the previous frame. At 60 frames a second, the normal time is 17 ms.
 */
const LATE_MS = 25;
/** How long a customer looks at a screen before the next tap. */
const PAUSE_MS = 1200;

export const byTestId = (id: string, match: '' | '^' | '$' = '') => `[data-testid${match}="${id}"]`;

export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

/**
 * Returns a JavaScript expression that runs in the page. It is true if each selector matches an element on a screen that is not
 * covered.
 */
export const allShown = (...selectors: string[]) =>
  `${JSON.stringify(selectors)}.every((selector) =>
    [...document.querySelectorAll(selector)].some((found) => !found.closest('[aria-hidden="true"][style], [data-left-out]')))`;

/**
 * Returns a JavaScript expression that runs in the page. Its result is the time of the first frame after `condition` has become
 * true.
 */
export const frameWhen = (condition: string) => `new Promise((resolve) => {
  const look = () => {
    if (!(${condition})) return;
    observer.disconnect();
    removeEventListener('input', look);
    requestAnimationFrame(() => resolve(performance.now()));
  };
  const observer = new MutationObserver(look);
  observer.observe(document, { childList: true, subtree: true, attributes: true, characterData: true });
  addEventListener('input', look);
})`;

/** Measures the time from the tap or key press in `act` to the frame in which `condition` is true. */
export async function timeAnswer(page: Page, act: () => Promise<unknown>, condition: string) {
  await page.waitForTimeout(PAUSE_MS);
  if (await page.evaluate(condition)) throw new Error(`It is there before it was asked for: ${condition}`);
  await page.evaluate(`
    for (const type of ['pointerup', 'keydown'])
      addEventListener(type, (event) => { window.askedAt = event.timeStamp }, { capture: true, once: true });
    window.shownAt = ${frameWhen(condition)}; undefined`);
  await act();
  return page.evaluate<number>(`Promise.race([
    window.shownAt.then((time) => time - window.askedAt),
    new Promise((_, reject) => setTimeout(reject, 15000, new Error(${JSON.stringify(`Never: ${condition}`)}))),
  ])`);
}

/**
 * Measures the time from a tap on `target` until `condition` is true. Reads the position of `target` before the measurement,
 * because Playwright's own tap would run its checks on the slowed thread.
 */
export async function timeTap(target: Locator, condition: string) {
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} is not on the screen`);
  const tap = () =>
    target.page().touchscreen.tap(box.x + box.width / 2, box.y + Math.min(60, box.height / 2));
  return timeAnswer(target.page(), tap, condition);
}

/** Returns a JavaScript expression that runs in the page. It finds the element in `testId` that scrolls. */
export const scrollerOf = (testId: string) => `[...document.querySelectorAll('${byTestId(testId)}')]
  .flatMap((part) => [part, ...part.querySelectorAll('div')])
  .find((box) => getComputedStyle(box).overflowY === 'auto' && box.scrollHeight > box.clientHeight)`;

/**
 * Scrolls up and down for some seconds. Returns the share of frames that were on time, and the working time of the main thread.
 */
export async function timeScrolling(page: Page, testId: string) {
  const session = await page.context().newCDPSession(page);
  // Uses the thread's own clock, so that other programs on the machine affect the result less.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busyMs = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
  };
  await page.evaluate(`window.list = ${scrollerOf(testId)}; window.list.scrollTop = 0`);
  await page.waitForTimeout(2 * PAUSE_MS);

  const before = await busyMs();
  const gaps = await page.evaluate<number[]>(`new Promise((resolve) => {
    const times = [];
    let step = ${POINTS_A_FRAME};
    requestAnimationFrame(function onFrame(time) {
      if (times.push(time) > ${FRAMES}) return resolve(times.slice(1).map((each, index) => each - times[index]));
      const from = window.list.scrollTop;
      window.list.scrollTop = from + step;
      if (window.list.scrollTop === from) step = -step;
      requestAnimationFrame(onFrame);
    });
  })`);
  const onTime = (100 * gaps.filter((gap) => gap < LATE_MS).length) / gaps.length;
  return { onTime, busy: (await busyMs()) - before };
}
