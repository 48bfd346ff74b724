import { backend } from '@backend/index';
import type { Browser, Page } from '@playwright/test';
import { phone } from '../e2e/support/chromium';
import type { Site } from '../e2e/support/site';
import { haveLocation } from '../e2e/support/steps';
import { byTestId, frameAfter, slowDown } from './slowPage';

const SEARCH = '/search/api/v1/indexes/products/search';
const CARDS = 1000;
const FRAMES = 600;
/** A frame that comes this long after the one before has missed its turn at 60 a second. */
const LATE_MS = 25;
const SETTLE_MS = 3000;

/** Scrolls what scrolls in `testId` by `step` points a frame, turning at its ends. */
const scroll = (testId: string, step: number) => `new Promise((resolve) => {
  const part = document.querySelector('${byTestId(testId)}');
  const list = [part, ...part.querySelectorAll('div')].find((box) => getComputedStyle(box).overflowY === 'auto');
  const end = list.scrollHeight - list.clientHeight;
  if (end <= 0) throw new Error('There is nothing to scroll in ${testId}');
  const times = [];
  requestAnimationFrame(function onFrame(time) {
    if (times.push(time) > ${FRAMES}) return resolve(times.slice(1).map((each, index) => each - times[index]));
    list.scrollTop = end - Math.abs(end - ((times.length * ${step}) % (2 * end)));
    requestAnimationFrame(onFrame);
  });
})`;

async function measureScrolling(page: Page, name: string, testId: string, step: number) {
  await page.waitForTimeout(SETTLE_MS);
  const gaps = await page.evaluate<number[]>(scroll(testId, step));
  const onTime = gaps.filter((gap) => gap < LATE_MS).length / gaps.length;
  console.log(`${name}: ${(100 * onTime).toFixed(1)} % of frames on time (target: at least 95 %)`);
}

/** `stages` names what the tap brings up, each with its test id. */
async function measureTap(page: Page, button: string, stages: Record<string, string>) {
  await page.waitForTimeout(SETTLE_MS);
  const frames = Object.values(stages).map((testId) => frameAfter(byTestId(testId)));
  await page.evaluate(`addEventListener('pointerup', (tap) => { window.tappedAt = tap.timeStamp }, true);
    window.shownAt = Promise.all([${frames}]); undefined`);
  await page.locator(button).first().click();
  const times = await page.evaluate<number[]>(
    'window.shownAt.then((times) => times.map((time) => time - window.tappedAt))',
  );
  for (const [index, name] of Object.keys(stages).entries())
    console.log(`${name}: ${times[index]?.toFixed(0)} ms from the tap to its first frame`);
}

/** Makes the express list one page of a thousand products. */
async function stockManyProducts({ backendUrl }: Site) {
  const query = { q: '*', page: 1, size: CARDS, filters: { expressDelivery: true, storeCode: '801' } };
  const found = await (
    await fetch(backendUrl + SEARCH, { method: 'POST', body: JSON.stringify(query) })
  ).json();
  const hits = Array.from({ length: CARDS }, (_, index) => {
    const hit = found.hits[index % found.hits.length];
    return index < found.hits.length
      ? hit
      : { ...hit, document: { ...hit.document, id: `9${index}`, productId: `9${index}` } };
  });
  backend.fault({ on: SEARCH, reply: { ...found, found: CARDS, hits } });
}

export async function measureFrames(browser: Browser, site: Site) {
  await stockManyProducts(site);
  // Low enough for the home page to scroll.
  const page = await browser.newPage({ ...phone, viewport: { ...phone.viewport, height: 640 } });
  await haveLocation(page);
  await page.goto(site.url);
  await page.waitForSelector(byTestId('screen_homepage'));
  await slowDown(page);

  await measureScrolling(page, 'home header', 'screen_homepage', 4);
  await measureTap(page, byTestId('tab_orders'), { 'a tab': 'route_OrderList' });
  await page.getByTestId('tab_shopping').click();
  await page.getByTestId('express-delivery-button').click();
  await page.waitForSelector('[data-testid="products_list"] [data-testid^="product_item_"]');
  await measureTap(page, '[data-testid="products_list"] [data-testid^="product_item_"]', {
    'product sheet': 'product_sheet',
    'the page in it': 'product_page',
  });
  await measureScrolling(page, 'product page header', 'product_sheet', 12);
  await page.getByTestId('product_sheet_close').click();
  await measureScrolling(page, `list of ${CARDS} product cards`, 'products_list', 20);
  await page.close();
}
