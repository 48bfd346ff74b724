import type { Page } from '@playwright/test';
import { phone } from '../../e2e/support/chromium';

/** `NARROW` is a small phone with a zoomed display. `LARGE` is used only with `--width 430`. */
const NARROW = { width: 320, height: 693 };
const LARGE = { width: 430, height: 932 };
export type Viewport = typeof NARROW;

/** Returns the size that `--width` names. Without `--width`, returns the narrow and the usual size. */
export function viewportsOf(width?: string): Viewport[] {
  if (!width) return [NARROW, phone.viewport];
  const chosen = [NARROW, phone.viewport, LARGE].filter((viewport) => viewport.width === Number(width));
  if (chosen.length === 0) throw new Error(`No phone is ${width} points wide`);
  return chosen;
}

export const img = (image: Buffer) => `<img src="data:image/png;base64,${image.toString('base64')}">`;

export const figure = (name: string, images: (Buffer | undefined)[]) =>
  `<figure><figcaption>${name}</figcaption>${images
    .map((image) => (image ? img(image) : 'failed '))
    .join('')}</figure>`;

export const board = { viewport: { width: 640, height: 200 }, deviceScaleFactor: 1 };

/** Puts the figures on one page and saves a picture of it. */
export async function saveSheet(page: Page, folder: string, title: string, width: number, figures: string[]) {
  const path = `${folder}/${title}-${width}.png`;
  await page.setContent(`<style>
    body { margin: 16px; width: max-content; padding-right: 16px; background: #e4e4e7; font: 14px sans-serif }
    main { display: grid; grid-template-columns: repeat(${figures.length > 4 ? 3 : 2}, max-content); gap: 12px 16px }
    figure { margin: 0 } figcaption { margin-bottom: 4px }
    img { width: ${width}px; margin-right: 4px; vertical-align: top }
  </style><h3>${title}, ${width} points</h3><main>${figures.join('')}</main>`);
  await page.screenshot({ path, fullPage: true });
  console.log(path);
}

export function fail(where: string, failure: unknown) {
  console.error(`${where}: ${failure instanceof Error ? failure.message : failure}`);
  process.exitCode = 1;
}
