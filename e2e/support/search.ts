import type { Page } from '@playwright/test';

/** Finds only visible elements, because covered screens stay in the document. */
export const shown = (page: Page, testId: string | RegExp) =>
  page.getByTestId(testId).filter({ visible: true });

export async function typeSearch(page: Page, text: string) {
  await shown(page, 'input_search').click();
  await shown(page, 'search_field').fill(text);
}

/** Searches from any screen with a search box, and waits for the results. */
export async function searchFor(page: Page, text: string) {
  await typeSearch(page, text);
  await page.keyboard.press('Enter');
  await shown(page, 'route_Search').waitFor();
}

/**
 * Replaces the browser's camera with a grey picture from which the app reads `code`. If `code` is undefined, access to the
 * camera is refused. Call this before `page.goto`.
 */
export const haveCamera = (page: Page, code?: string) =>
  page.addInitScript(`
    if (navigator.mediaDevices) navigator.mediaDevices.getUserMedia = async () => {
      if (${code === undefined}) throw new DOMException('Refused', 'NotAllowedError');
      const canvas = document.createElement('canvas');
      const pen = canvas.getContext('2d');
      pen.fillStyle = '#b9c0c7';
      setInterval(() => (window.paintCamera ?? (() => pen.fillRect(0, 0, 300, 150)))(pen), 50);
      return canvas.captureStream();
    };
    if (${Boolean(code)}) window.BarcodeDetector = class { detect = async () => [{ rawValue: ${JSON.stringify(code)} }] };
  `);
