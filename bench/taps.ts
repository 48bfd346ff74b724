/*
 * Times how fast the app answers a tap or a key press on a slowed processor. Tabs and products are
 * also timed on the reference app, and the app's time is noted against that one. Keystrokes and
 * plus taps have a fixed limit of 50 ms instead. Each measurement goes through `timeAnswer`,
 * directly or by way of `timeTap`, and that throws if the awaited state is already there. So each
 * step has to leave the page in a state where the next condition is still false.
 */
import type { Page } from '@playwright/test';
import { atMostMs, note, ratioOfAtMost } from './figures';
import { allShown, byTestId, slowDown, timeAnswer, timeTap } from './slowPage';
import { CARD, freshShop, openApp, openCards, openFloor, type Stage } from './stage';

/** Each tab, with an element that only its screen has. The basket is last, because it hides the tab bar. */
const TABS = {
  orders: `${byTestId('order_list_tab_navigator')} :is(${byTestId('skeleton')}, ${byTestId('top_tab_bar')})`,
  more: byTestId('screen_MoreList'),
  shopping: byTestId('screen_homepage'),
  basket: byTestId('basket_list'),
};

async function timeTabs(
  page: Page,
  selectorOf: (tab: keyof typeof TABS) => string,
  leave: () => Promise<void>,
) {
  await slowDown(page);
  const times = new Map<string, number>();
  for (const visit of ['first', 'again']) {
    for (const tab of Object.keys(TABS) as (keyof typeof TABS)[]) {
      const time = await timeTap(page.getByTestId(`tab_${tab}`), allShown(selectorOf(tab)));
      // The name for home has no visit in it, so the second visit overwrites the first. Eight
      // timings leave seven entries.
      times.set(tab === 'shopping' ? 'tab: home' : `tab: ${tab}, ${visit}`, time);
    }
    // The round ends on the basket, which hides the tab bar. The next round can't tap a tab until
    // the basket is left.
    await leave();
  }
  await page.context().close();
  return times;
}

export async function tabs(stage: Stage, rounds = 3) {
  for (let round = 0; round < rounds; round++) {
    freshShop(5);
    const page = await openApp(stage);
    const back = page.getByRole('button', { name: 'Back' }).filter({ visible: true });
    const app = await timeTabs(
      page,
      (tab) => TABS[tab],
      () => back.tap(),
    );
    const plain = await openFloor(stage);
    const floor = await timeTabs(
      plain,
      (tab) => (tab === 'shopping' ? TABS.shopping : byTestId(`screen_${tab}`)),
      () => plain.getByTestId('tab_shopping').tap(),
    );
    // Both maps come from `timeTabs`, so a name from one finds its partner in the other.
    for (const [name, time] of app) note(name, 'ms', ratioOfAtMost(1.5), time, floor.get(name));
  }
}

const PICTURE = `${byTestId('product_page')} img`;
const PRODUCT = [
  byTestId('slider_picture'),
  `${byTestId('product_page')} ${byTestId('_lbl_product_name', '$')}`,
  `${byTestId('product_page')} ${byTestId('_total_display_price', '$')}`,
  `${byTestId('pdp_action_bar')} [role="button"]`,
];

async function timeTwoProducts(page: Page, selectors: string[]) {
  await slowDown(page);
  const times: number[] = [];
  for (const index of [0, 1]) {
    times.push(await timeTap(page.locator(CARD).nth(index), allShown(...selectors)));
    await page.waitForTimeout(1000);
    await page.getByTestId('product_sheet_close').tap();
    // A sheet that is still there would already satisfy the condition for the second product.
    await page.getByTestId('product_sheet').waitFor({ state: 'detached' });
  }
  await page.context().close();
  return times as [number, number];
}

export async function product(stage: Stage, rounds = 5) {
  for (let round = 0; round < rounds; round++) {
    freshShop();
    const page = await openApp(stage);
    const pictures = await openCards(page);
    const [first, next] = await timeTwoProducts(page, PRODUCT);
    // `pictures` grows while the app's page loads images, so it is handed over only after that
    // page has been timed.
    const plain = await openFloor(stage, pictures);
    await openCards(plain);
    const [floorFirst] = await timeTwoProducts(plain, [PICTURE]);
    note('a product', 'ms', ratioOfAtMost(2.5), first, floorFirst);
    note('the next product, against the first', 'ms', ratioOfAtMost(1), next, first);
  }
}

/**
 * Compares the live `value` property, which a CSS selector can't see. `value` is put between
 * single quotes as it is, so it must not contain one.
 */
const valueIs = (selector: string, value: string) =>
  `[...document.querySelectorAll(${JSON.stringify(selector)})].some((field) => field.value === '${value}')`;

export async function keystroke(stage: Stage) {
  freshShop();
  const page = await openApp(stage);
  await page.getByTestId('input_search').first().tap();
  await page.getByTestId('search_field').filter({ visible: true }).focus();
  await slowDown(page);
  let typed = '';
  for (const key of 'jasmine') {
    // Each condition asks for the whole text so far: "j", then "ja", then "jas". It is therefore
    // false until the key has been handled.
    typed += key;
    const time = await timeAnswer(
      page,
      () => page.keyboard.press(key),
      valueIs(byTestId('search_field'), typed),
    );
    note('a keystroke in search', 'ms', atMostMs(50), time);
  }
  await page.context().close();
}

export async function plus(stage: Stage) {
  freshShop(260);
  const page = await openApp(stage);
  await page.getByTestId('tab_basket').tap();
  const line = page.getByTestId(/^basket_list_item_/).first();
  // `valueIs` runs in the page and needs a CSS selector, so the locator of the line is turned into
  // one through its test id.
  const field = `${byTestId(String(await line.getAttribute('data-testid')))} input`;
  await slowDown(page);
  // `freshShop` puts one of each product in the basket, so the first tap must give 2 and the fifth
  // 6.
  for (let quantity = 2; quantity <= 6; quantity++) {
    // Waits until the reply to the last tap has been rendered.
    await page.waitForTimeout(1500);
    const button = line.getByTestId('increment_btn_wrapper').getByRole('button');
    note('a plus in a full basket', 'ms', atMostMs(50), await timeTap(button, valueIs(field, `${quantity}`)));
  }
  await page.context().close();
}
