import type { CDPSession, Page } from '@playwright/test';
import { phone } from '../e2e/support/chromium';
import { scrollerOf } from './slowPage';

/** A lower gap belongs to the design. */
const GAP = 80;
/** Pixels this light, from edge to edge, are no content. */
const LIGHT = 240;

/** Of the pictures: small ones are taken more often. */
const SIZE = { maxWidth: phone.viewport.width / 2, maxHeight: phone.viewport.height / 2 };

type Box = { top: number; bottom: number };

/** The browser's own pictures of the window, as the customer sees it, while `act` runs. */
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

/** For a page: the share of the list that is blank in each picture, in percent. */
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

/**
 * Scrolls down at that speed, in points a second, and gives the worst share of the list that was blank on the way. By
 * script, since the browser then paints all that the page holds before it shows a frame: under a finger a plain list is
 * white too where a busy machine paints late.
 */
export async function scrollAndWatch(page: Page, testId: string, speed: number, distance: number) {
  const session = await page.context().newCDPSession(page);
  const box = await page.evaluate<Box>(`(() => {
    const { top, bottom } = (${scrollerOf(testId)}).getBoundingClientRect();
    return { top: Math.max(0, top) / innerHeight, bottom: Math.min(innerHeight, bottom) / innerHeight };
  })()`);
  const scroll = `new Promise((resolve) => {
    const list = ${scrollerOf(testId)};
    const start = performance.now();
    requestAnimationFrame(function onFrame(time) {
      const way = (${speed} * (time - start)) / 1000;
      list.scrollTop = way;
      if (way < ${distance}) requestAnimationFrame(onFrame);
      else setTimeout(resolve, 500);
    });
  })`;
  const pictures = await film(session, () => page.evaluate(scroll));
  const viewer = await page.context().browser()?.newPage();
  const shares = await viewer?.evaluate<number[]>(blankShares(pictures, box));
  await viewer?.close();
  return Math.max(...(shares ?? []));
}
