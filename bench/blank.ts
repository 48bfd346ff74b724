import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import type { CDPSession, Page } from '@playwright/test';
import { phone } from '../e2e/support/chromium';
import { scrollerOf } from './slowPage';

/**
 * The folder for pictures of blank areas. Each scroll that shows blank areas saves its worst picture here, so that a developer
 * can look at it.
 */
const KEPT = '.build/bench-blanks';

/** Gaps up to this height, in points, are part of the design and do not count as blank. */
const GAP = 80;
/** A row of pixels counts as blank if all its pixels are at least this light. Placeholder boxes are darker. */
const LIGHT = 240;

/** The size of the pictures. They are small, so that the browser can take them more often. */
const SIZE = { maxWidth: phone.viewport.width / 2, maxHeight: phone.viewport.height / 2 };

type Box = { top: number; bottom: number };

/** Runs `act`, and returns the pictures that the browser takes of the visible page meanwhile. */
async function film(session: CDPSession, act: () => Promise<unknown>) {
  const frames: string[] = [];
  session.on('Page.screencastFrame', ({ data, sessionId }) => {
    frames.push(data);
    session.send('Page.screencastFrameAck', { sessionId }).catch(() => undefined);
  });
  await session.send('Page.startScreencast', { format: 'jpeg', quality: 60, ...SIZE });
  await act();
  await session.send('Page.stopScreencast');
  return frames;
}

/** Returns a script for a page. The script calculates which share of the list is blank in each picture, in percent. */
const blankShares = (pictures: string[], { top, bottom }: Box) => `(async () => {
  const context = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true });
  const shares = [];
  for (const picture of ${JSON.stringify(pictures)}) {
    const image = await createImageBitmap(await (await fetch('data:image/jpeg;base64,' + picture)).blob());
    const { width, height } = Object.assign(context.canvas, { width: image.width, height: image.height });
    context.drawImage(image, 0, 0);
    const [first, last] = [Math.ceil(${top} * height), Math.floor(${bottom} * height)];
    const { data } = context.getImageData(0, first, width, last - first);
    let [blank, run] = [0, 0];
    for (let line = 0; line <= last - first; line++) {
      const pixels = data.subarray(4 * width * line, 4 * width * (line + 1));
      if (pixels.length > 0 && pixels.every((value) => value >= ${LIGHT})) run++;
      else {
        if (run > ${GAP / phone.viewport.height} * height) blank += run;
        run = 0;
      }
    }
    shares.push((100 * blank) / (last - first));
  }
  return shares;
})()`;

type Way = readonly [speed: number, distance: number];

/** Scrolls down from the top at this speed, in points a second. Stores the start time in `startedAt`. */
export async function scrollDown(page: Page, testId: string, [speed, distance]: Way) {
  await page.evaluate(`new Promise((resolve) => {
    const list = ${scrollerOf(testId)};
    window.startedAt = performance.now();
    requestAnimationFrame(function onFrame(time) {
      const way = (${speed} * (time - startedAt)) / 1000;
      list.scrollTop = way;
      if (way < ${distance}) requestAnimationFrame(onFrame);
      else setTimeout(resolve, 500);
    });
  })`);
}

/**
 * Scrolls a list down, and returns the largest share of the list that was blank at any moment, in percent. A script scrolls the
 * list, because on a busy machine, scrolling with touches would show blank areas even in a simple list.
 */
export async function scrollAndWatch(page: Page, testId: string, name: string, way: Way) {
  const session = await page.context().newCDPSession(page);
  const box = await page.evaluate<Box>(`(() => {
    const list = ${scrollerOf(testId)};
    // Scrolls to the top before the measurement, because some lists open at their end.
    list.scrollTop = 0;
    const { top, bottom } = list.getBoundingClientRect();
    return { top: Math.max(0, top) / innerHeight, bottom: Math.min(innerHeight, bottom) / innerHeight };
  })()`);
  await page.waitForTimeout(2000);
  const pictures = await film(session, () => scrollDown(page, testId, way));
  const viewer = await page.context().browser()?.newPage();
  const shares = (await viewer?.evaluate<number[]>(blankShares(pictures, box))) ?? [];
  await viewer?.close();

  const worst = Math.max(...shares);
  const file = `${KEPT}/${name}.jpg`;
  rmSync(file, { force: true });
  if (worst > 0) {
    mkdirSync(KEPT, { recursive: true });
    writeFileSync(file, pictures[shares.indexOf(worst)] ?? '', 'base64');
  }
  return worst;
}
