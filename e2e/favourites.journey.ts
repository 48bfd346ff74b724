import { customers } from '@backend/data/customers';
import { basketQuantities } from '@backend/services/basket/baskets';
import { answerConsents } from '@backend/services/consent';
import { favouriteListsOf, favouriteQuantities } from '@backend/services/favourites';
import { ordersNamed } from '@backend/services/orders/book';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Locator, Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { EGGS, RICE } from './support/basket';
import { itemRow, listRow, nameField, openFavourites, swipeAside } from './support/favourites';
import { backend, expect, test } from './support/journey';
import { ORDERS, openOrder } from './support/orders';
import {
  chooseAccount,
  haveLocation,
  LATER,
  letSessionRunOut,
  openProduct,
  signIn,
  turnOn,
} from './support/steps';

const CARROTS = '11201';
const LIMES = '11304';
const LONG_NAME = 'Basics'.padEnd(50, 'andsoon');
const RICE_LINK = `/?deep_link_value=product&deep_link_sub1=${RICE}`;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name });
const quantity = (page: Page, id: string) => itemRow(page, id).getByTestId(/_txt_qty_input$/);
const plus = (page: Page, id: string) => itemRow(page, id).getByTestId(/_increase_qty$/);
const stored = (name: string) => expect.poll(() => favouriteQuantities()[name]);

async function swipeAndDelete(row: Locator) {
  await swipeAside(row);
  await row.locator('../..').getByRole('button', { name: 'Delete' }).click();
}

async function openLists(page: Page, customer?: (typeof customers)[number]) {
  await page.goto('/');
  await signIn(page, customer);
  await openFavourites(page);
}

async function openList(page: Page, name: string) {
  await openLists(page);
  await listRow(page, name).click();
}

test.beforeEach(({ page }) => haveLocation(page));

test('a guest who taps the heart is asked to log in, and then sees their lists', async ({ page }) => {
  await page.goto(RICE_LINK);
  await page.getByTestId('icon_pdp_unfilled_heart').click();
  await expect(page.getByText('In order to see your lists, please login.')).toBeVisible();
  await button(page, 'Login').click();
  await chooseAccount(page);
  await expect(page.getByTestId('favourite_list_item')).toHaveText([
    'Curry night',
    'Songkran party',
    'Weekly order',
  ]);
});

for (const [form, isNew] of [
  ['older sheets, lists of ids', false],
  ['newer sheets, full lists', true],
] as const)
  test(`a product can be saved to a list that is created at the same time (${form})`, async ({ page }) => {
    changeRemoteValues({ shopping_enable_favourite_list_improvement: !isNew });
    if (isNew) await turnOn(page, 'shopping_bottom_sheet_migration_enabled');
    await openLists(page);
    await expect(listRow(page, 'Curry night')).toBeVisible();
    await page.goto(RICE_LINK);
    await expect(button(page, 'Add to basket')).toBeEnabled();
    await page.getByTestId('icon_pdp_unfilled_heart').click();
    await expect(button(page, 'Save')).toBeDisabled();
    await expect(page.getByTestId('bottom_sheet')).toHaveCount(isNew ? 0 : 1);
    await page.getByTestId('add_favourite_list_btn').click();

    await nameField(page).fill('  ');
    await expect(button(page, 'Create list')).toBeDisabled();
    await nameField(page).fill('Staples');
    await letSessionRunOut(page);
    await button(page, 'Create list').click();
    await expect(tick(page, 'Staples')).toBeChecked();
    await tick(page, 'Weekly order').click();
    await button(page, 'Save').dblclick();

    await expect(page.getByText('Saved to 2 lists')).toBeVisible();
    expect(favouriteQuantities()).toMatchObject({
      Staples: { [RICE]: 1 },
      'Weekly order': { [RICE]: 1, [EGGS]: 3 },
    });
    await expect(page.getByTestId('icon_pdp_filled_heart')).toBeVisible();
    await expectEvent('favouriteListProductAdd', { listName: 'Weekly order' });
    await page.goto(RICE_LINK);
    await expect(page.getByTestId('icon_pdp_filled_heart')).toBeVisible();
    expect(backend.received('favoriteListsAddItemToMultipleLists')).toHaveLength(1);
  });

test('changes to a list are kept after it is reopened, and are added to the basket', async ({ page }) => {
  await openList(page, 'Weekly order');
  await swipeAndDelete(itemRow(page, CARROTS));
  await button(page, 'Delete item').click();
  await expect(page.getByText('The item was removed from the list')).toBeVisible();

  // Pressing the bin and then "Cancel" does not change the quantity.
  await itemRow(page, LIMES).getByRole('button').first().click();
  await button(page, 'Cancel').click();
  await expect(quantity(page, LIMES)).toHaveValue('1');

  await button(page, 'Rename list').click();
  await expect(button(page, 'Update')).toBeDisabled();
  await nameField(page).fill(LONG_NAME);
  await button(page, 'Update').click();
  await expect(page.getByRole('heading', { name: LONG_NAME })).toBeVisible();
  await expect(button(page, 'Rename list')).toBeInViewport({ ratio: 1 });
  await plus(page, EGGS).click();
  await button(page, 'Back').click();
  await expect(page.getByTestId('favourite_list_item').first()).toHaveText(LONG_NAME);
  await listRow(page, LONG_NAME).click();
  await expect(quantity(page, EGGS)).toHaveValue('4');
  await expect(itemRow(page, CARROTS)).toHaveCount(0);

  await plus(page, EGGS).click();
  await button(page, 'Add all to Basket').click();
  await expect(page.getByTestId(`basket_list_item_${EGGS}`).first()).toBeVisible();
  expect(basketQuantities()).toEqual({ 11101: 4, [LIMES]: 1, 13102: 2, [EGGS]: 5 });
  await stored(LONG_NAME).toEqual(basketQuantities());
});

test('a product that was removed from a list on its product page does not return with the next change to the list', async ({
  page,
}) => {
  await openList(page, 'Weekly order');
  await itemRow(page, CARROTS).getByText('Carrot').click();
  await page.getByTestId('icon_pdp_filled_heart').click();
  await tick(page, 'Weekly order').click();
  await button(page, 'Save').click();
  await expect(page.getByTestId('icon_pdp_unfilled_heart')).toBeVisible();
  await page.getByTestId('product_sheet_close').click();
  await plus(page, EGGS).click();
  await stored('Weekly order').toEqual({ 11101: 4, [LIMES]: 1, 13102: 2, [EGGS]: 4 });
});

test('a list that failed to load can be loaded again, and a change that failed is undone', async ({
  page,
}) => {
  backend.fault({ on: 'favoriteListGet', status: 400, times: 1 });
  await openList(page, 'Weekly order');
  await page.getByTestId('load_failure').getByRole('button').click();
  backend.fault({ on: 'favoriteListUpdate', status: 400 });
  await plus(page, EGGS).click();
  await expect(quantity(page, EGGS)).toHaveValue('4');
  await expect(quantity(page, EGGS)).toHaveValue('3');
});

test('the favourite lists are still shown if neither the feature flags nor the lists load at the next start', async ({
  page,
}) => {
  await openLists(page);
  await expect(listRow(page, 'Weekly order')).toBeVisible();

  const faults = ['/remote-config', 'favoriteListsGetAll', 'GetFavouriteListsWithProductIds'].map((on) =>
    backend.fault({ on, status: 400 }),
  );
  await page.evaluate(() => localStorage.removeItem('remoteConfig'));
  await page.reload();
  await openFavourites(page);
  await expect(listRow(page, 'Weekly order')).toBeVisible();
  await expect.poll(() => backend.received('favoriteListsGetAll')).not.toEqual([]);

  for (const mend of faults) mend();
  await page.reload();
  await openFavourites(page);
  await expect(page.getByTestId('favourite_list_item')).toHaveCount(3);
});

test("if a list can't be created, its name is filled in at the next attempt", async ({ page }) => {
  backend.fault({ on: 'favoriteListCreate', status: 502, reply: '<html>', times: 1 });
  await openLists(page);
  await page.getByTestId('add_favourite_list_btn').click();
  await nameField(page).fill('Bar');
  await button(page, 'Create list').click();
  await expect(page.getByText(/service is not available/)).toBeVisible();
  await expect(page.getByTestId('bottom_sheet')).toBeHidden();

  await page.getByTestId('add_favourite_list_btn').click();
  await expect(nameField(page)).toHaveValue('Bar');
  await button(page, 'Create list').click();
  await expect(listRow(page, 'Bar')).toHaveCount(1);
});

test('a customer can delete a list; if the service fails, the list stays and a message says so', async ({
  page,
}) => {
  const mend = backend.fault({ on: 'favoriteListRemove', status: 400 });
  const refusal = page.getByText('Deleting the list is not possible right now');
  await openLists(page);
  await swipeAndDelete(listRow(page, 'Curry night'));
  await button(page, 'Delete List').click();
  await expect(refusal).toBeVisible();

  await listRow(page, 'Curry night').click();
  await expect(itemRow(page, '11106')).toContainText('Out of stock');
  await button(page, 'Delete the list').click();
  await button(page, 'Delete List').click();
  await button(page, 'Okay').click();

  mend();
  await button(page, 'Delete the list').click();
  await button(page, 'Delete List').click();
  await expect(page.getByText('List Curry night was deleted')).toBeVisible();
  await expect(page.getByTestId('favourite_list_item')).toHaveText(['Songkran party', 'Weekly order']);
});

test('a customer without lists can create the first one, with the performance flag off', async ({ page }) => {
  changeRemoteValues({ performance_improvements_enabled: false });
  answerConsents(customers[1]);
  await openLists(page, customers[1]);
  await expect(page.getByText('You have no lists yet')).toBeVisible();
  await button(page, 'Add new list').dblclick();
  await nameField(page).fill('Bar');
  await button(page, 'Create list').click();
  await listRow(page, 'Bar').click();
  await button(page, 'Browse Categories').click();
  await expect(page.getByTestId('route_homepage')).toBeVisible();
});

test('a customer saves one product of an order to a list, and then all its products to another list', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page);
  await openOrder(page, ORDERS.twoSellers);
  const empty = page.getByTestId('favourite_heart_unfilled_icon');
  const before = Object.keys(favouriteQuantities()['Curry night'] ?? {}).length;
  // Waits until the favourite lists have loaded. One product of the order then has a filled heart, because a list already
  // contains it.
  await expect(page.getByTestId('favourite_heart_filled_icon')).toHaveCount(1);
  await empty.first().click();
  await tick(page, 'Curry night').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Item’s lists were updated')).toBeVisible();

  await page.getByTestId('add_to_favourive_list_button').click();
  await expect(button(page, 'Save')).toBeDisabled();
  await tick(page, 'Songkran party').click();
  await button(page, 'Save').click();
  await expect(empty).toHaveCount(0);
  const { 'Songkran party': party = {}, 'Curry night': curry = {} } = favouriteQuantities();
  await expect(page.getByTestId('favourite_heart_filled_icon')).toHaveCount(Object.keys(party).length);
  expect(Object.keys(curry)).toHaveLength(before + 1);
});

/** Adds a product to a favourite list, as a colleague does on another phone. */
const putInto = (name: string, productId: string, quantity: number) =>
  favouriteListsOf()
    .find((list) => list.name === name)
    ?.items.set(productId, quantity);

for (const [when, pass] of Object.entries(LATER))
  test(`${when}, saving a product to a list keeps what a colleague has added to other lists`, async ({
    page,
  }) => {
    await page.clock.install();
    await page.goto('/');
    await signIn(page);
    await openProduct(page, RICE);
    await page.getByTestId('icon_pdp_unfilled_heart').click();
    await tick(page, 'Songkran party').click();
    await pass(page, () => putInto('Curry night', RICE, 6));
    // The tick at "Curry night" shows that the change from the other phone has arrived. The customer's own tick at "Songkran
    // party" must stay.
    await expect(tick(page, 'Curry night')).toBeChecked();
    await button(page, 'Save').click();
    await stored('Songkran party').toEqual({ [RICE]: 1 });
    expect(favouriteQuantities()['Curry night']).toMatchObject({ [RICE]: 6 });
  });

test('saving all products of an order to a list does not remove them from a list that a colleague has added them to', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page);
  await openOrder(page, ORDERS.twoSellers);
  await page.getByTestId('add_to_favourive_list_button').click();
  await tick(page, 'Songkran party').click();
  const line = ordersNamed(ORDERS.twoSellers)[0]?.lines[0]?.productId ?? '';
  putInto('Curry night', line, 6);
  await button(page, 'Save').click();
  await stored('Songkran party').toHaveProperty(line);
  expect(favouriteQuantities()['Curry night']).toMatchObject({ [line]: 6 });
});
