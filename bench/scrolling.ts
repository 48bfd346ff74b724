import { repeatOrders } from '@backend/services/orders/book';
import type { Page } from '@playwright/test';
import { ORDERS } from '../e2e/support/orders';
import { note, ratioOfAtMost, withinPoints } from './figures';
import { byTestId, slowDown, timeScrolling } from './slowPage';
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

type Scrolled = { name: string; testId: string; prepare?(): void; open?(page: Page): Promise<unknown> };

const LISTS = {
  cards: { name: '1,000 cards', testId: 'products_list' },
  home: { name: 'home page', testId: 'screen_homepage' },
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

async function scrollList(stage: Stage, { testId, prepare = freshShop, open }: Scrolled) {
  prepare();
  const page = await openApp(stage);
  await open?.(page);
  return scrollAndClose(page, testId);
}

/** The floor shows the pictures that the app's cards asked for. */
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

/** Every list is held against the floor's plain cards. */
export async function scrolling(stage: Stage, names: ListName[], rounds = 3) {
  for (let round = 0; round < rounds; round++) {
    const { cards, floor } = await scrollCards(stage);
    for (const list of names) {
      const { onTime, busy } = list === 'cards' ? cards : await scrollList(stage, LISTS[list]);
      note(`${LISTS[list].name}: frames on time`, '%', withinPoints(2), onTime, floor.onTime);
      note(`${LISTS[list].name}: main thread busy`, 'ms', ratioOfAtMost(1.2), busy, floor.busy);
    }
  }
}
