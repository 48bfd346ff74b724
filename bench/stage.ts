// Opens the pages that the benchmark measures. The processor runs at full speed until the measurement calls `slowDown`.
import { products } from '@backend/data/catalogue/products';
import { backend } from '@backend/index';
import { fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Browser, BrowserContext, Page } from '@playwright/test';
import { phone } from '../e2e/support/chromium';
import type { Site } from '../e2e/support/site';
import { haveLocation, signIn } from '../e2e/support/steps';
import { byTestId, scrollerOf } from './slowPage';

export type Stage = { browser: Browser; app: Site; empty: Site; floor: Site };

export const CARD = `${byTestId('products_list')} ${byTestId('product_item_', '^')}`;
const SEARCH = '/search/api/v1/indexes/products/search';
const CARDS = 1000;
/** How long the app continues to work after its first screen is shown. */
const START_UP_MS = 2000;

export function freshShop(basketLines = 0) {
  backend.reset();
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  const plain = products.filter(({ traits }) => !traits.has('alcohol') && !traits.has('soldout'));
  fillBasket(Object.fromEntries(plain.slice(0, basketLines).map(({ id }) => [id, 1])));
}

/** Opens a phone on which a customer has chosen a delivery area, signed in, and closed the app. */
export async function usedPhone({ browser, app }: Stage) {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await haveLocation(page);
  await page.addInitScript(
    `location.origin === '${app.url}' && localStorage.setItem('cookieChoice', 'necessary')`,
  );
  await page.goto(app.url);
  await signIn(page);
  await page.waitForTimeout(START_UP_MS);
  await page.close();
  return context;
}

async function open(context: BrowserContext, url: string) {
  const page = await context.newPage();
  await page.goto(url);
  await page.getByTestId('screen_homepage').waitFor();
  await page.waitForTimeout(START_UP_MS);
  return page;
}

export const openApp = async (stage: Stage) => open(await usedPhone(stage), stage.app.url);

export async function openFloor({ browser, floor }: Stage, pictures: string[] = []) {
  const context = await browser.newContext(phone);
  await context.addInitScript(`window.pictures = ${JSON.stringify(pictures)}`);
  return open(context, floor.url);
}

/** Makes the list of express products return a thousand products on one page. */
export async function stockManyProducts({ backendUrl }: Site) {
  const query = { q: '*', page: 1, size: CARDS, filters: { expressDelivery: true, storeCode: '801' } };
  const reply = await fetch(backendUrl + SEARCH, { method: 'POST', body: JSON.stringify(query) });
  const found = await reply.json();
  const hits = Array.from({ length: CARDS }, (_, index) => {
    const hit = found.hits[index % found.hits.length];
    return index < found.hits.length
      ? hit
      : { ...hit, document: { ...hit.document, id: `9${index}`, productId: `9${index}` } };
  });
  return backend.fault({ on: SEARCH, reply: { ...found, found: CARDS, hits } });
}

/**
 * Opens the list of express products. Returns an array with the URLs of its product pictures, which grows while the list is
 * scrolled.
 */
export async function openCards(page: Page) {
  const pictures: string[] = [];
  page.on('request', (request) => {
    if (request.resourceType() === 'image' && /product/.test(request.url())) pictures.push(request.url());
  });
  await page.getByTestId('express-delivery-button').tap();
  await page.locator(CARD).first().waitFor();
  return pictures;
}

export async function scrollDownTo(page: Page, list: string, selector: string) {
  const target = page.locator(selector).first();
  while (!(await target.isVisible())) {
    await page.evaluate(`(${scrollerOf(list)})?.scrollBy(0, 1e6)`);
    await page.waitForTimeout(100);
  }
}
