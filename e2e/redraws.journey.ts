import { fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { EGGS, lineOf, MILK, RICE } from './support/basket';
import { backend, expect, test } from './support/journey';
import { redrawnIn, watchRedraws } from './support/redraws';
import { shown, typeSearch } from './support/search';
import { haveLocation, signIn } from './support/steps';

const byId = (id: string) => `[data-testid="${id}"]`;

/** Waits until React has rendered nothing inside `selector` for a second. `redrawnIn` then counts all later renders. */
const atRest = (page: Page, selector: string) =>
  expect(async () => {
    await watchRedraws(page);
    await page.waitForTimeout(1000);
    expect(await redrawnIn(page, selector)).toBe(0);
  }).toPass();

test.beforeEach(async ({ page }) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  fillBasket({ [RICE]: 2, [MILK]: 1, [EGGS]: 1 });
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
});

test('a plus renders its own line and the totals again, but no other line', async ({ page }) => {
  await page.getByTestId('tab_basket').tap();
  const total = page.getByTestId('basket_summary_section_total_field');
  await expect(total).toContainText('฿');
  await atRest(page, byId('basket_list'));
  const before = await total.innerText();

  await lineOf(page, RICE).getByTestId('increment_btn_wrapper').getByRole('button').tap();
  await expect(async () => {
    const now = await total.innerText();
    expect(now).toContain('฿');
    expect(now).not.toBe(before);
  }).toPass();

  expect(await redrawnIn(page, byId(`basket_list_item_${RICE}`))).toBeGreaterThan(0);
  for (const other of [MILK, EGGS]) expect(await redrawnIn(page, byId(`basket_list_item_${other}`))).toBe(0);
  // Icons are vectors, which phones render slowly.
  expect(await redrawnIn(page, `${byId(`basket_list_item_${RICE}`)} ${byId('decrement_btn_icon')}`)).toBe(0);
});

test('a keystroke renders the search field first, and the suggestions and results later', async ({
  page,
}) => {
  await page.getByTestId('tab_shopping').tap();
  await typeSearch(page, 'ric');
  await expect(shown(page, 'products_list')).toBeVisible();
  await atRest(page, byId('route_SearchPage'));
  const below = [byId('query_suggestions'), `${byId('route_SearchPage')} ${byId('products_list')}`];
  await page.evaluate(`addEventListener('input', () => queueMicrotask(() => {
    window.atKeystroke = ${JSON.stringify(below)}.map((part) => document.querySelector(part) ? redrawnIn(part) : 'gone');
  }))`);

  await page.keyboard.press('e');
  await expect(shown(page, 'search_field')).toHaveValue('rice');
  expect(await page.evaluate('window.atKeystroke')).toEqual([0, 0]);
});

test('orders that have not changed are not rendered again when they are reloaded', async ({ page }) => {
  await page.getByTestId('tab_orders').tap();
  await expect(page.getByTestId('order_card').first()).toBeVisible();
  await page.getByTestId('top_tab_bar-OrderListUnpaid').tap();
  await atRest(page, byId('order_list_tab'));
  const asked = backend.received('ordersV2').length;

  await page.getByTestId('top_tab_bar-OrderListAll').tap();
  await expect.poll(() => backend.received('ordersV2').length).toBe(asked + 1);
  await expect(page.getByTestId('list_footer_loading')).toHaveCount(0);
  expect(await redrawnIn(page, byId('order_card_products_thumbnails'))).toBe(0);
});
