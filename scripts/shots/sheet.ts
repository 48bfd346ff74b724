import type { Page } from '@playwright/test';
import { phone } from '../../e2e/support/chromium';

export const figure = (name: string, images: (Buffer | undefined)[]) =>
  `<figure><figcaption>${name}</figcaption>${images
    .map((image) => (image ? `<img src="data:image/png;base64,${image.toString('base64')}">` : 'failed '))
    .join('')}</figure>`;

export const board = { viewport: { width: 1624, height: 200 }, deviceScaleFactor: 1.25 };

/** Lays the figures out on one page and saves its picture. */
export async function saveSheet(page: Page, folder: string, title: string, figures: string[]) {
  const path = `${folder}/${title}.png`;
  await page.setContent(`<style>
    body { margin: 16px; background: #e4e4e7; font: 14px sans-serif }
    main { display: grid; grid-template-columns: repeat(2, max-content); gap: 12px 16px }
    figure { margin: 0 } figcaption { margin-bottom: 4px }
    img { width: ${phone.viewport.width}px; margin-right: 4px; vertical-align: top }
  </style><h3>${title}</h3><main>${figures.join('')}</main>`);
  await page.screenshot({ path, fullPage: true });
  console.log(path);
}

export function fail(where: string, failure: unknown) {
  console.error(`${where}: ${failure instanceof Error ? failure.message : failure}`);
  process.exitCode = 1;
}
