import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { zoneAt } from './support/chromium';
import { backend, expect, test } from './support/journey';
import { haveLocation, signIn } from './support/steps';

const SEARCH = '/indexes/products/search';

const banner = (page: Page) => page.getByTestId('express-delivery-button');
const cards = (page: Page) => page.getByTestId('products_list').getByTestId(/^product_item_/);
const searches = () => backend.received(SEARCH).map(({ body }) => JSON.parse(body));
const scrollToEnd = (page: Page) =>
  page.getByTestId('products_list').evaluate((list) => {
    const scroller = [list, ...list.querySelectorAll('div')].find(
      (box) => getComputedStyle(box).overflowY === 'auto',
    );
    if (scroller) scroller.scrollTop = scroller.scrollHeight;
  });

async function enterExpress(page: Page) {
  await haveLocation(page);
  await page.goto('/');
  await banner(page).click();
}

test('the express banner opens the express store, and "Home" returns to the normal shop', async ({
  page,
}) => {
  await haveLocation(page);
  await page.goto('/');
  await expectEvent('expressEntryPointImpression');
  await banner(page).click();

  await expect(cards(page).first()).toBeVisible();
  await expect(page.getByTestId('tab_more')).toBeHidden();
  await expectEvent('expressEntryPointClick');

  await page.getByTestId('tab_home').click();
  await expect(banner(page)).toBeVisible();
  await expect(page.getByTestId('tab_more')).toBeVisible();
  await expect(cards(page)).toHaveCount(0);
  expect(searches()).toMatchObject([
    { q: '*', page: 1, filters: { expressDelivery: true, storeCodes: ['801'] } },
  ]);
});

for (const recycles of [true, false]) {
  test(`the ${recycles ? 'recycling' : 'plain'} list loads each page once, up to the last`, async ({
    page,
  }) => {
    changeRemoteValues({ flash_list_implementation: recycles });
    await enterExpress(page);
    const loader = page.getByTestId('products_list_next_page_loader');
    await expect(loader).toBeAttached();

    await expect(async () => {
      await scrollToEnd(page);
      expect(await loader.count()).toBe(0);
    }).toPass({ intervals: [200] });

    const pages = searches().map((search) => search.page);
    expect(pages.length).toBeGreaterThan(2);
    expect(pages).toEqual(pages.map((_, index) => index + 1));
    if (recycles) expect(await cards(page).count()).toBeLessThan(30);
  });
}

test('the loading animation at the end of the list plays only while it is visible', async ({ page }) => {
  await enterExpress(page);
  const drawing = page.getByTestId('products_list_next_page_loader').locator('canvas');
  await expect(drawing).toBeAttached();
  backend.fault({ on: SEARCH, until: new Promise(() => undefined) });
  async function moves() {
    const picture = () => drawing.evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL());
    const before = await picture();
    await page.waitForTimeout(300);
    return before !== (await picture());
  }

  await expect.poll(moves).toBe(false);
  await expect(async () => {
    await scrollToEnd(page);
    expect(await moves()).toBe(true);
  }).toPass();
});

test('a card opens its product', async ({ page }) => {
  await enterExpress(page);
  const card = cards(page).nth(1);
  const title = await card.getByTestId('list_item_title').innerText();
  await card.click();
  await expect(page.getByTestId(`${title}_lbl_product_name`)).toBeVisible();
  await expectEvent('pdpClick', { indexClicked: 1, triggerType: 'productCard', fromExpress: true });
});

test('the plus button on a product card adds one to the basket', async ({ page }) => {
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('tab_shopping').click();
  await banner(page).click();

  const list = page.getByTestId('products_list');
  await list
    .getByTestId(/_add_btn$/)
    .first()
    .click();
  await expect(list.getByTestId(/_update_qty_btn$/)).toHaveCount(1);
  await expect(page.getByTestId('product_sheet')).toBeHidden();
});

test('with the new product page switched off, a card adds products through the quantity sheet', async ({
  page,
}) => {
  changeRemoteValues({ shopping_pdp_revamp_enabled: false });
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('tab_shopping').click();
  await banner(page).click();

  await page
    .getByTestId('products_list')
    .getByTestId(/_add_btn$/)
    .first()
    .click();
  await page.getByTestId(/_txt_qty_input$/).fill('3');
  await page.getByTestId(/_add_to_basket$/).click();

  await expect(page.getByTestId('products_list').getByTestId(/_update_qty_btn$/)).toHaveText(/^3(\.00)?$/);
  await expect(page.getByTestId('products_list')).toBeVisible();
});

test('an area without an express store has no express banner, and a link to the store says why', async ({
  page,
}) => {
  await haveLocation(page, 10240, 'Khlong Kum');
  await page.goto('/express_home');

  await expect(page.getByText('Express delivery is not available in your zip code area')).toBeVisible();
  await expect(page.getByTestId('screen_homepage')).toBeVisible();
  await expect(banner(page)).toBeHidden();
  expect(searches()).toEqual([]);
});

test.describe('at night', () => {
  test.use({ timezoneId: zoneAt(2) });

  test('there is no express banner, but a link still opens the express list', async ({ page }) => {
    await haveLocation(page);
    await page.goto('/express_home');
    await expect(cards(page).first()).toBeVisible();

    await page.getByTestId('tab_home').click();
    await expect(page.getByTestId('screen_homepage')).toBeVisible();
    await expect(banner(page)).toBeHidden();
  });
});

test('if the first page fails to load, the customer can try again', async ({ page }) => {
  backend.fault({ on: SEARCH, status: 503, times: 1 });
  await enterExpress(page);
  await page.getByTestId('load_failure').getByRole('button').click();
  await expect(cards(page).first()).toBeVisible();
  expect(searches()).toHaveLength(2);
});

test('the express list loads even if the feature flags arrive late', async ({ page }) => {
  backend.fault({ on: '/remote-config', delayMs: 1500 });
  await enterExpress(page);
  await expect(cards(page).first()).toBeVisible();
});

test("a list opened through a link to the express store stays with that store after the area's normal stores have loaded", async ({
  page,
}) => {
  let answer = () => {};
  backend.fault({
    on: 'GetStoresByZipcodeSubdistrict',
    until: new Promise<void>((resolve) => {
      answer = resolve;
    }),
  });
  await haveLocation(page);
  await page.goto('/express_home');
  await expect(cards(page).first()).toBeVisible();

  answer();
  await expectEvent('zipCodeInDeliveryZone');
  expect(searches()).toMatchObject([{ filters: { storeCodes: ['801'] } }]);
});
