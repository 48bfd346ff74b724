import type { Page } from '@playwright/test';
import { basketQuantities } from '../backend/services/basket/baskets';
import { changeRemoteValues } from '../backend/services/remoteConfig';
import { dragWithMouse } from './kit/gestures';
import { expectEvent } from './support/analytics';
import { backend, expect, test } from './support/journey';
import { searchFor, shown } from './support/search';
import {
  chooseAccount,
  haveLocation,
  openProduct,
  pressBack,
  restingPlace,
  signIn,
  webPage,
} from './support/steps';

const RICE = '31102';
/** A product with a tier price from six pieces on. */
const MORNING_GLORY = '11101';

const openLink = (page: Page, id: string) => page.goto(`/?deep_link_value=product&deep_link_sub1=${id}`);
const title = (page: Page) => page.getByTestId(/_lbl_product_name$/).filter({ visible: true });
const sheet = (page: Page) => page.getByTestId('product_sheet');
const bar = (page: Page) => page.getByTestId('pdp_action_bar');
const addButton = (page: Page) => page.getByRole('button', { name: 'Add to basket', exact: true });
const field = (page: Page) => page.getByTestId(/_txt_qty_input$/);

async function openSignedIn(page: Page, id: string) {
  await page.goto('/');
  await signIn(page);
  await openProduct(page, id);
}

test.beforeEach(({ page }) => haveLocation(page));

const FORMS = {
  sheet: {},
  'plain sheet': { shopping_pdp_revamp_new_bottom_sheet_lib_enabled: false },
  screen: { shopping_pdp_revamp_screen_enabled: true },
  'screen above the tabs': { shopping_pdp_revamp_enabled: false },
  'screen without action bar': { shopping_pdp_revamp_enabled: false, shopping_enable_sticky_cta_pdp: false },
};

for (const [form, flags] of Object.entries(FORMS))
  test(`a link opens the product as a ${form}; its header turns white on scrolling, and the customer can close it`, async ({
    page,
  }) => {
    changeRemoteValues(flags);
    await openLink(page, RICE);
    await expect(title(page)).toHaveText('Ruang Arun Jasmine Rice 5 kg');
    await expect(addButton(page)).toBeEnabled();

    const header = page.getByTestId('pdp_header');
    await expect(header).toHaveCSS('background-color', 'rgba(255, 255, 255, 0)');
    await page.getByText('Sold by').scrollIntoViewIfNeeded();
    await expect(header).toHaveCSS('background-color', 'rgb(255, 255, 255)');

    if (form.includes('sheet')) await pressBack(page);
    else await page.getByTestId('btn_back').click();
    await expect(title(page)).toHaveCount(0);
    await expect(page.getByTestId('tab_bar')).toBeVisible();
  });

test("the list of the retailer's own products shows the same seller name as the product", async ({
  page,
}) => {
  await openLink(page, RICE);
  await page.getByText('Sold by').click();
  await expect(shown(page, 'result_summary_message')).toContainText('Results for "Tovak"');
  await expect(shown(page, 'input_search')).toContainText('Tovak');
});

test('a product card in the express list opens the sheet before the service replies, and can open it again', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByTestId('express-delivery-button').click();
  const card = page
    .getByTestId('products_list')
    .getByTestId(/^product_item_/)
    .first();
  await expect(card).toBeVisible();
  backend.fault({ on: 'productById', until: new Promise(() => undefined) });

  for (const _ of ['first', 'second']) {
    await card.click();
    await expect(addButton(page)).toBeEnabled();
    // Scrolls the button into view, as browsers do with a focused element. The sheet must not move.
    await addButton(page).evaluate((button) => button.scrollIntoView());
    await expect.poll(async () => (await sheet(page).boundingBox())?.y).toBe(100);
    await expect(card).toContainText((await title(page).textContent()) ?? 'a title');
    await page.getByTestId('product_sheet_close').click();
    await expect(sheet(page)).toHaveCount(0);
  }
});

test('a product that is added before its details have loaded is in the basket once', async ({ page }) => {
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('tab_shopping').click();
  await page.getByTestId('express-delivery-button').click();
  let answer = () => {};
  const until = new Promise<void>((resolve) => {
    answer = resolve;
  });
  backend.fault({ on: 'productById', until });
  const card = page
    .getByTestId('products_list')
    .getByTestId(/^product_item_/)
    .first();
  const id = String(await card.getAttribute('data-testid')).replace(/\D/g, '');
  await card.click();
  await addButton(page).click();
  await expect(field(page)).toHaveValue('1');

  answer();
  await expect(page.getByTestId('pdp_description')).toBeAttached();
  await expect(field(page)).toHaveValue('1');
  expect(basketQuantities()).toEqual({ [id]: 1 });
});

test('dragging the product sheet down closes it, a tap beside it does not', async ({ page }) => {
  await openLink(page, RICE);
  await expect.poll(async () => (await sheet(page).boundingBox())?.y).toBe(100);
  await page.mouse.click(20, 10);
  // Drags over more than half of the height. A shorter drag closes the sheet only if it is fast, and a busy machine is too
  // slow.
  await dragWithMouse(page.getByTestId('pdp_header'), 0, 700);
  await expect(sheet(page)).toHaveCount(0);
});

test('a recommended product opens in the same sheet, scrolled to the top, and "Back" returns to the first product', async ({
  page,
}) => {
  await openLink(page, RICE);
  await page.getByTestId('carousel_similarProductFromSameBrand').getByText('Jasmine Rice 15 kg').click();
  await expect(title(page)).toHaveText(/15 kg/);
  await expect(title(page)).toBeInViewport();
  await expectEvent('pdpClick', { sourceEvent: 'pdpBrandRecommendationsCarousel', parentPdpItemId: RICE });
  await page.getByTestId('btn_back').click();
  await expect(title(page)).toHaveText(/Rice 5 kg/);
});

test('a higher quantity reaches the next tier price, and the icon in the header opens the basket', async ({
  page,
}) => {
  await openSignedIn(page, RICE);
  await expect(page.getByTestId(/^slab_price_unit_price/)).toHaveText([
    '195.00 ฿',
    '189.00 ฿',
    '183.25 ฿',
    '177.25 ฿',
  ]);
  await addButton(page).click();
  await expect(sheet(page).getByText('Added to basket')).toBeVisible();
  await expect(bar(page)).toContainText('195.00');

  await field(page).fill('12');
  await expect(bar(page)).toContainText('2,127.00');
  await expect.poll(() => basketQuantities()).toEqual({ [RICE]: 12 });
  await expect(page.getByTestId('icon_pdp_basket')).toHaveText('1');
  await page.getByTestId('icon_pdp_basket').click();
  await expect(page.getByTestId('route_BasketMain')).toBeVisible();
  await expect(sheet(page)).toHaveCount(0);
});

test('the content of the product page does not move when a new quantity changes the price tier', async ({
  page,
}) => {
  await openSignedIn(page, MORNING_GLORY);
  const below = page.getByText('Buy more save more!');
  await expect(sheet(page)).toContainText('Buy 6 - 11 units');
  const place = await restingPlace(below);

  await addButton(page).click();
  await expect(sheet(page)).toContainText('Buy 1 - 5 units');
  expect(await restingPlace(below)).toEqual(place);

  await field(page).fill('6');
  await field(page).press('Enter');
  await expect(sheet(page)).toContainText('Buy 6 - 11 units');
  expect(await restingPlace(below)).toEqual(place);
});

test('a weighed product shows its quantity in kilograms and is ordered in packs', async ({ page }) => {
  await openSignedIn(page, '13104');
  await expect(bar(page)).toContainText('2 kgMinimum order');
  await addButton(page).click();
  await page.getByTestId(/_increase_qty$/).click();
  await expect(bar(page)).toContainText('2 pcs (estimate)');
  await expect(bar(page)).toContainText('4 kg');
  await expect.poll(() => basketQuantities()).toEqual({ 13104: 2 });
});

test('a visitor who adds a product signs in first, and then the product is in the basket', async ({
  page,
}) => {
  await openLink(page, RICE);
  await addButton(page).click();
  await expect(page.getByText('Please login before adding items to basket!')).toBeVisible();
  await chooseAccount(page);
  await expect.poll(() => basketQuantities()).toEqual({ [RICE]: 1 });
});

test("a product that can't be bought shows the reason, and no delivery date", async ({ page }) => {
  for (const [id, reason] of [
    ['11106', 'Out of stock'],
    ['62101', 'Not eligible'],
  ] as const) {
    await openLink(page, id);
    await expect(bar(page).getByRole('button', { name: reason })).toBeDisabled();
    await expect(page.getByTestId('pdp_delivery')).toHaveCount(0);
  }
  await page.getByTestId('learn_more_btn').click();
  await expect(sheet(page)).toHaveCount(0);
  await expect(webPage(page).getByRole('heading', { name: 'Buying alcohol' })).toBeVisible();
});

test('the reason why a purchase was refused is still shown when the product sheet opens again', async ({
  page,
}) => {
  const reason = 'This plan begins at 15,000 baht';
  backend.fault({ on: 'createDirectCheckout', reply: { errors: [{ message: reason }], data: null } });
  await openSignedIn(page, '82201');
  await bar(page)
    .getByRole('button', { name: /instal/ })
    .click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText(reason)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(sheet(page).getByText(reason)).toBeVisible();
});

test('the delivery terms open over the product sheet, and closing them leaves the sheet open', async ({
  page,
}) => {
  await openLink(page, '81101');
  await page.getByTestId('pdp_delivery').getByText('Delivery in 3-5 days').click();
  await expect(page.getByTestId('delivery_info')).toContainText('The seller ships it apart');
  await page.getByTestId('bottom_sheet_backdrop').click({ position: { x: 20, y: 20 } });
  await expect(page.getByTestId('delivery_info')).toHaveCount(0);

  // Closes the delivery terms with their button, as customers with a keyboard or a screen reader do.
  await page.getByTestId('pdp_delivery').getByText('Delivery in 3-5 days').click();
  const terms = page.getByRole('dialog').filter({ has: page.getByTestId('delivery_info') });
  await terms.getByRole('button', { name: 'Close' }).press('Enter');
  await expect(page.getByTestId('delivery_info')).toHaveCount(0);
  await expect(title(page)).toBeVisible();
});

test('the instalment plans replace the product sheet, even if they failed to load at first', async ({
  page,
}) => {
  backend.fault({ on: 'paymentInstallmentPlan', status: 400, times: 1 });
  await openLink(page, '82201');
  await page.getByText('See all instalment plans').click();
  await expect(page.getByText('0% up to 3 mos, 0% up to 6 mos, 0% up to 10 mos')).toBeVisible();
  await expect(sheet(page)).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Buy on installment plan' })).toBeEnabled();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('tab_bar')).toBeVisible();
});

const FAILURES = {
  'a reply that is not GraphQL': { status: 400, reply: 'Bad request' },
  'a service that is down': { status: 503 },
  'a reply with an error and no product': {
    reply: { data: { productById: null }, errors: [{ message: 'Timed out' }] },
  },
  'a dropped connection': { drop: true },
};

for (const [failure, fault] of Object.entries(FAILURES))
  test(`after ${failure}, the product can be loaded again`, async ({ page }) => {
    backend.fault({ on: 'productById', ...fault });
    await openLink(page, RICE);
    const retry = page.getByRole('button', { name: 'Try again' });
    await expect(retry).toBeVisible();
    // Delays the replies until "Try again" is pressed. An earlier request could otherwise succeed first and remove the button.
    let answer = () => {};
    backend.fault({ on: 'productById', until: new Promise<void>((resolve) => (answer = resolve)) });
    await retry.click();
    answer();
    await expect(title(page)).toHaveText(/Jasmine Rice/);
  });

test('a tap opens the product even if the placeholder under the finger disappears during the tap', async ({
  page,
}) => {
  let answer = () => {};
  backend.fault({ on: 'getKX9Promotions', until: new Promise<void>((resolve) => (answer = resolve)) });
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('tab_shopping').click();
  await searchFor(page, 'jasmine rice');
  await expect(page.getByText('Highlighted products')).toBeVisible();
  const card = shown(page, 'products_list')
    .getByTestId(/^product_item_/)
    .nth(1);
  const skeleton = card.getByTestId('skeleton').first();
  await card.hover();
  await skeleton.hover({ force: true });
  await page.mouse.down();
  answer();
  await expect(skeleton).toHaveCount(0);
  await page.mouse.up();
  await expect(title(page)).toBeVisible();
});

test('the page below takes a press within half a second after the sheet is closed', async ({ page }) => {
  await page.clock.install();
  await openLink(page, RICE);
  await expect(addButton(page)).toBeEnabled();
  await restingPlace(sheet(page));
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await page.getByTestId('product_sheet_close').click();
  await page.clock.runFor(450);
  await expect(sheet(page)).toHaveCount(0, { timeout: 2000 });
});
