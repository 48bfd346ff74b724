import { repeatOrders } from '@backend/services/orders/book';
import type { Page } from '@playwright/test';
import { ORDERS } from '../e2e/support/orders';
import { scrollAndWatch, scrollDown } from './blank';
import { atLeast, atMostMs, none, note, ratioOfAtMost } from './figures';
import { allShown, byTestId, frameWhen, slowDown, timeScrolling } from './slowPage';
import {
  CARD,
  freshShop,
  openApp,
  openCards,
  openFloor,
  type Stage,
  scrollDownTo,
  stockManyProducts,
} from './stage';

type Scrolled = {
  name: string;
  testId: string;
  /**
   * The longest time that the main thread may work while the list is scrolled. 1.5 means 50% longer than for the simple cards
   * of the reference app.
   */
  work?: number;
  prepare?(): void;
  open?(page: Page): Promise<unknown>;
};

/** The scrolls that are measured, with their speed in points a second and their distance in points. */
const SCROLLS = { 'steady scroll': [1200, 5000], flick: [5000, 8000] } as const;
const LAST_SECTION = allShown(byTestId('carousel_new-arrivals'));

const LISTS = {
  cards: { name: '1,000 cards', testId: 'products_list', work: 1.3, open: openCards },
  home: { name: 'home page', testId: 'screen_homepage', work: 2 },
  page: {
    name: 'product page',
    testId: 'product_sheet',
    async open(page) {
      await openCards(page);
      await page.locator(CARD).first().tap();
      await page.getByTestId('pdp_action_bar').waitFor();
      await page.waitForTimeout(1000);
    },
  },
  basket: {
    name: '260-line basket',
    testId: 'basket_list',
    work: 1.5,
    prepare: () => freshShop(260),
    async open(page) {
      await page.getByTestId('tab_basket').tap();
      await page
        .getByTestId(/^basket_list_item_/)
        .first()
        .waitFor();
    },
  },
  orders: {
    name: '200 orders',
    testId: 'order_list',
    work: 1.5,
    prepare() {
      freshShop();
      repeatOrders(200);
    },
    async open(page) {
      await page.getByTestId('tab_orders').tap();
      await scrollDownTo(page, 'order_list', `${byTestId('order_card')}:has-text("${ORDERS.storefront}")`);
    },
  },
} satisfies Record<string, Scrolled>;

export type ListName = keyof typeof LISTS;
export const listNames = Object.keys(LISTS) as ListName[];

async function scrollAndClose(page: Page, testId: string) {
  await slowDown(page);
  const figures = await timeScrolling(page, testId);
  await page.context().close();
  return figures;
}

async function openList(stage: Stage, { prepare = freshShop, open }: Scrolled) {
  prepare();
  const page = await openApp(stage);
  await open?.(page);
  return page;
}

/**
 * Measures how the app's product cards scroll, and how the simple cards of the reference app scroll. Both show the same
 * pictures.
 */
async function scrollCards(stage: Stage) {
  freshShop();
  const page = await openApp(stage);
  await stockManyProducts(stage.app);
  const pictures = await openCards(page);
  const cards = await scrollAndClose(page, LISTS.cards.testId);
  const plain = await openFloor(stage, pictures);
  await openCards(plain);
  return { cards, floor: await scrollAndClose(plain, LISTS.cards.testId) };
}

/** Measures blank areas. Each scroll uses a new page, on which the list has not been scrolled before. */
async function watchForBlanks(stage: Stage, list: Scrolled) {
  for (const [scroll, way] of Object.entries(SCROLLS)) {
    const page = await openList(stage, list);
    await slowDown(page);
    const name = `${list.name}: blank in a ${scroll}`;
    note(name, '%', none, await scrollAndWatch(page, list.testId, name, way));
    await page.context().close();
  }
}

async function timeLastSection(stage: Stage, isSlow: boolean) {
  const page = await openList(stage, LISTS.home);
  if (isSlow) await slowDown(page);
  await page.evaluate(`window.drawnAt = ${frameWhen(LAST_SECTION)}; undefined`);
  await scrollDown(page, LISTS.home.testId, SCROLLS.flick);
  const time = await page.evaluate<number>('window.drawnAt.then((time) => time - window.startedAt)');
  const [speed, limit] = isSlow ? ['', 5000] : [', at full speed', 2000];
  note(`home page: last section after a flick${speed}`, 'ms', atMostMs(limit), time);
  await page.context().close();
}

/**
 * Measures how smoothly each list scrolls and how long the main thread works, compared with the simple cards of the reference
 * app.
 */
export async function scrolling(stage: Stage, names: ListName[], rounds = 3) {
  for (let round = 0; round < rounds; round++) {
    const { cards, floor } = await scrollCards(stage);
    for (const name of names) {
      const list: Scrolled = LISTS[name];
      const { onTime, busy } =
        name === 'cards' ? cards : await scrollAndClose(await openList(stage, list), list.testId);
      note(`${list.name}: frames on time`, '%', atLeast(95), onTime, floor.onTime);
      if (list.work) note(`${list.name}: main thread busy`, 'ms', ratioOfAtMost(list.work), busy, floor.busy);
      await watchForBlanks(stage, list);
      if (name === 'home') for (const isSlow of [true, false]) await timeLastSection(stage, isSlow);
    }
  }
}
