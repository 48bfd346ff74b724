import type { Page } from '@playwright/test';

/** Covered screens stay in the document, hidden. */
export const shown = (page: Page, testId: string | RegExp) =>
  page.getByTestId(testId).filter({ visible: true });

export async function typeSearch(page: Page, text: string) {
  await shown(page, 'input_search').click();
  await shown(page, 'search_field').fill(text);
}

/** Starts from any screen with a search box and ends on the results. */
export async function searchFor(page: Page, text: string) {
  await typeSearch(page, text);
  await page.keyboard.press('Enter');
  await shown(page, 'route_Search').waitFor();
}

/** Before `page.goto`: a camera that shows a grey picture, in which `code` is read. Without a code it is refused. */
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
