import { setStock } from '@backend/data/catalogue/stock';
import { customers } from '@backend/data/customers';
import { basketOf, basketQuantities, fillBasket } from '@backend/services/basket/baskets';
import { answerConsents } from '@backend/services/consent';
import { forgetOrders, ordersOf } from '@backend/services/orders/book';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { EGGS, lineOf, RICE } from './support/basket';
import { openCheckout, payByCard, placeOrder } from './support/checkout';
import { type Area, lookIntoExpress, secondPhone } from './support/colleague';
import { expect, test } from './support/journey';
import { BEANS, openBySearch, promotionRow } from './support/promotions';
import { haveLocation, openProduct, signIn, webPage } from './support/steps';

/** Paper cups, which are sold neither in the express store nor in Si Lom. */
const CUPS = '72202';

const plusOf = (place: ReturnType<typeof lineOf>) =>
  place.getByTestId('increment_btn_wrapper').getByRole('button');
const quantity = (page: Page, id: string) => lineOf(page, id).getByRole('textbox');
const makePayment = (page: Page) => page.getByRole('button', { name: 'Make Payment' });
const addButton = (page: Page) =>
  page.getByRole('button', { name: 'Add to basket' }).filter({ visible: true }).last();
const sheetCount = (page: Page) => page.getByTestId('product_sheet').getByRole('textbox').last();

async function start(page: Page) {
  await page.goto('/');
  await signIn(page);
}

async function openBasket(page: Page) {
  await page.getByTestId('tab_basket').click();
  await expect(makePayment(page)).toBeEnabled();
}

/** Types new quantities into the open basket, as a colleague does on another phone. */
async function raise(phone: Page, quantities: Record<string, number>) {
  for (const [id, count] of Object.entries(quantities)) {
    await quantity(phone, id).fill(String(count));
    await quantity(phone, id).press('Enter');
    await expect.poll(() => basketQuantities()[id]).toBe(count);
  }
}

// The tests need more time, because two phones start one after the other.
test.describe.configure({ timeout: 180_000 });

test.beforeEach(async ({ page }) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  forgetOrders();
  await haveLocation(page);
});

const ELSEWHERE: [name: string, area: Area, visit: (phone: Page) => Promise<unknown>][] = [
  ['looks into the express shop', [], lookIntoExpress],
  ['opens the basket for another branch', [10500, 'Si Lom'], openBasket],
];

for (const [name, area, visit] of ELSEWHERE)
  test(`a customer can pay for what their own store has in stock after a colleague ${name}`, async ({
    page,
    browser,
  }) => {
    fillBasket({ [CUPS]: 1, [RICE]: 2 });
    await start(page);
    const colleague = await secondPhone(browser, ...area);
    await openBasket(page);
    await visit(colleague);

    await makePayment(page).click();
    await expect(webPage(page).getByTestId('checkout_total')).toHaveText(/^1,\d{3}\.\d\d ฿$/);
    expect(basketQuantities()).toEqual({ [CUPS]: 1, [RICE]: 2 });
  });

test('"Confirm and continue" removes what this phone\'s store lacks, not what a colleague\'s store lacks', async ({
  page,
  browser,
}) => {
  fillBasket({ [CUPS]: 1, [RICE]: 2 });
  setStock(RICE, 0);
  await start(page);
  const colleague = await secondPhone(browser);
  await openBasket(page);
  await makePayment(page).click();
  const confirm = page.getByRole('button', { name: 'Confirm and continue' });
  await expect(confirm).toBeVisible();
  await lookIntoExpress(colleague);

  await confirm.click();
  await expect(webPage(page).getByTestId('checkout_total')).toHaveText('1,150.00 ฿');
  expect(basketQuantities()).toEqual({ [CUPS]: 1 });
});

test('an express order stays an express order if a colleague opens the basket in the regular shop', async ({
  page,
  browser,
}) => {
  fillBasket({ [RICE]: 3 });
  await start(page);
  const colleague = await secondPhone(browser);
  await lookIntoExpress(page);
  await openBasket(page);
  await openBasket(colleague);
  await expect.poll(() => basketOf().storeCodes).toEqual(['01']);

  await makePayment(page).click();
  await placeOrder(page);
  await payByCard(page);
  await expect.poll(() => ordersOf()).toMatchObject([{ isExpress: true, storeCode: '801' }]);
});

test('products that a colleague adds during the checkout are included in the total and paid', async ({
  page,
}) => {
  fillBasket({ [RICE]: 3 });
  await start(page);
  await openCheckout(page);
  await expect(webPage(page).getByTestId('checkout_total')).toBeVisible();
  fillBasket({ [EGGS]: 2 });
  await placeOrder(page);
  await payByCard(page);
  await expect.poll(() => ordersOf()).toHaveLength(1);
  expect(basketQuantities()).toEqual({});
});

test('a plus adds to the quantities that a colleague has set meanwhile', async ({ page, browser }) => {
  fillBasket({ [RICE]: 1, [EGGS]: 2 });
  await start(page);
  const colleague = await secondPhone(browser);
  await openBasket(colleague);
  await openBasket(page);
  await raise(colleague, { [RICE]: 6, [EGGS]: 9 });

  await plusOf(lineOf(page, RICE)).click();
  await plusOf(lineOf(page, EGGS)).click();
  await expect.poll(() => basketQuantities()).toEqual({ [RICE]: 7, [EGGS]: 10 });
  await expect(quantity(page, RICE)).toHaveValue('7');
  await expect(quantity(page, EGGS)).toHaveValue('10');
});

test('a plus after a colleague has paid starts a new basket with one pack', async ({ page, browser }) => {
  fillBasket({ [RICE]: 6 });
  await start(page);
  const colleague = await secondPhone(browser);
  await openBasket(page);
  await openCheckout(colleague);
  await placeOrder(colleague);
  await payByCard(colleague);
  await expect.poll(() => ordersOf().length).toBe(1);

  await plusOf(lineOf(page, RICE)).click();
  await expect.poll(() => basketQuantities()).toEqual({ [RICE]: 1 });
  await expect(quantity(page, RICE)).toHaveValue('1');
});

test('a plus in the list of a promotion adds to the quantity that a colleague has set', async ({
  page,
  browser,
}) => {
  fillBasket({ [BEANS[1]]: 1, [RICE]: 1 });
  await start(page);
  await page.getByTestId('tab_shopping').click();
  await openBySearch(page, BEANS);
  await page.getByTestId('promotion_card').filter({ visible: true }).click();
  await expect(promotionRow(page, BEANS[1]).getByRole('textbox')).toHaveValue('1');
  const colleague = await secondPhone(browser);
  await openBasket(colleague);
  await raise(colleague, { [BEANS[1]]: 6 });

  await plusOf(promotionRow(page, BEANS[1])).click();
  await expect.poll(() => basketQuantities()[BEANS[1]]).toBe(7);
});

test('"Add to basket" keeps the quantity that a colleague has set for the same product', async ({
  page,
  browser,
}) => {
  fillBasket({ [RICE]: 1 });
  await start(page);
  const colleague = await secondPhone(browser);
  await openProduct(page, EGGS);
  await expect(addButton(page)).toBeEnabled();
  await openProduct(colleague, EGGS);
  await addButton(colleague).click();
  await expect(sheetCount(colleague)).toHaveValue('1');
  await sheetCount(colleague).fill('6');
  await sheetCount(colleague).press('Enter');
  await expect.poll(() => basketQuantities()[EGGS]).toBe(6);
  await addButton(page).click();
  await expect(sheetCount(page)).toHaveValue('6');
  expect(basketQuantities()[EGGS]).toBe(6);
});

test('after a sign-in, products go into the basket at once, even if the basket was at another store', async ({
  page,
  browser,
}) => {
  await openBasketElsewhere(await secondPhone(browser, 10500, 'Si Lom'));
  await start(page);
  await openProduct(page, CUPS);
  await addButton(page).click();
  await expect.poll(() => basketQuantities()).toMatchObject({ [CUPS]: 1 });
  expect(basketOf().storeCodes).toEqual(['01']);
});

/**
 * Opens the empty basket, which moves it to the store in Si Lom. The app shows no store for an empty basket, so the function
 * checks the store in the back end.
 */
async function openBasketElsewhere(phone: Page) {
  await phone.getByTestId('tab_basket').click();
  await expect.poll(() => basketOf().storeCodes).toEqual(['02']);
}

test('a new customer can add a first product to the basket', async ({ page }) => {
  const [, newcomer] = customers;
  answerConsents(newcomer);
  await page.goto('/');
  await signIn(page, newcomer);
  await openProduct(page, RICE);
  await addButton(page).click();
  await expect.poll(() => basketQuantities(newcomer)).toEqual({ [RICE]: 1 });
});
