/*
 * Covers how a customer chooses a delivery area, by zip code or in steps, on the first visit or
 * later through the button in the header. Tests that skip `haveLocation` start without an area and
 * find the zip code field already open. A change of area also affects the basket, so some tests
 * compare the stores in the backend's basket through `basketOf` or look at the stock of its lines.
 * Faults in the backend stand for areas that can't be loaded or saved.
 */
import { products } from '@backend/data/catalogue/products';
import { basketOf, fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { lineOf, RICE } from './support/basket';
import { backend, expect, test } from './support/journey';
import { searchFor, shown } from './support/search';
import { chooseByZipCode, haveLocation, pressBack, signIn } from './support/steps';

/** A product that is not sold in Si Lom. */
const CUPS = '72202';

const field = (page: Page) => page.getByTestId('input_zipcode');
const locationButton = (page: Page) => page.getByTestId('floating_header').getByTestId('btn_select_zipcode');
/**
 * The exact name matters, because "Nan" would otherwise also match "Mueang Nan".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/**
 * The names must go from the largest area to the smallest, as each press opens the next step. A
 * click waits for its button, so a step may take time to load. The hidden field at the end shows
 * that the choice is complete.
 */
async function chooseBySteps(page: Page, ...names: string[]) {
  await page.getByTestId('location_step_0').click();
  for (const name of names) await button(page, name).click();
  await expect(field(page)).toBeHidden();
}

test('a first visitor must choose a delivery area, and the app remembers it', async ({ page }) => {
  await page.goto('/');
  await field(page).click();
  // Going back must not get the visitor past the question: the choice on the next line still has
  // to work.
  await pressBack(page);
  await chooseByZipCode(page, 10110, 'Khlong Tan');

  await expect(page.getByText('Your zip code is saved!')).toBeVisible();
  await expect(locationButton(page)).toHaveText('10110, Khlong Tan');
  await expectEvent('zipCodeInDeliveryZone', { zipCode: 10110 });

  // A reload discards what the app holds in memory, so the area shown afterwards must have been
  // stored.
  await page.reload();
  await locationButton(page).click();
  await expect(page.getByTestId('location_step_1')).toContainText('Khlong Toei');
  await expect(page.getByTestId('location_step_2')).toContainText('Khlong Tan');
  // Playwright clicks the middle of an element by default, which the sheet may cover. A point near
  // the top edge hits the backdrop itself.
  await page.getByTestId('bottom_sheet_backdrop').click({ position: { x: 200, y: 10 } });
  await expect(field(page)).toBeHidden();
});

test('the search for a zip code says which areas are not served', async ({ page }) => {
  await page.goto('/');
  const rows = page.getByTestId('subdistrict_row');
  const message = page.getByTestId('bottom_sheet').getByRole('alert');

  await field(page).fill('10530');
  // An array also checks the number and order of the rows, on which the indexes below depend.
  await expect(rows).toHaveText([
    '10530, Khlong Sip (Outside of delivery area)',
    '10530, Krathum Rai',
    '10530, Nong Chok (soon)',
  ]);
  await expect(rows.nth(0)).toBeDisabled();
  await expect(rows.nth(2)).toBeDisabled();

  // `Object.entries` turns the numeric keys into strings, which `fill` requires, and returns them
  // in ascending order.
  for (const [zipCode, text] of Object.entries({
    55000: 'This zip code will soon be included in the delivery area.',
    58130: 'This zip code is outside of TovakQor delivery area',
    99999: 'Please enter valid zip code',
  })) {
    await field(page).fill(zipCode);
    await expect(message).toHaveText(text);
    await expect(rows).toHaveCount(0);
  }

  // Four digits are an incomplete code and are not judged yet, so the message about 99999 has to
  // disappear.
  await field(page).fill('9999');
  await expect(message).toBeHidden();
  await page.getByTestId('input_zipcode_clear').click();
  await expect(button(page, 'Mae Hong Son (Outside of delivery area)')).toBeDisabled();
});

test('a customer can choose an area that is not served yet, and sees a warning until they choose a served one', async ({
  page,
}) => {
  await haveLocation(page);
  await page.goto('/');
  await locationButton(page).click();
  await chooseBySteps(page, 'Nan', 'Mueang Nan', 'Nai Wiang');

  await expect(page.getByText('We are working on expanding our delivery areas!')).toBeVisible();
  await button(page, 'Continue browsing').click();
  await expectEvent('zipCodeOutDeliveryZone', { zipCode: 55000 });

  // The area is stored although it is not served, so the warning has to return after a fresh
  // start.
  await page.reload();
  const warning = page.getByText('We are unable to deliver to your area');
  await expect(warning).toBeVisible();
  await locationButton(page).click();
  await chooseBySteps(page, 'Phuket', 'Kathu', 'Patong');
  await expect(locationButton(page)).toHaveText('83150, Patong');
  await expect(warning).toBeHidden();
});

test('a customer with products in the basket can cancel a change of area, or review the basket after it', async ({
  page,
}) => {
  // Builds a basket with one piece of each of the first two products, in the form `{ id: 1 }`.
  fillBasket(Object.fromEntries(products.slice(0, 2).map(({ id }) => [id, 1])));
  await haveLocation(page, 10500, 'Si Lom');
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('tab_shopping').click();
  const popup = page.getByTestId('warning_change_location_popup');
  // Opens results, a product and its seller first, so that the area changes in a shopping tab that
  // has already been used and not on a fresh home page.
  await searchFor(page, 'pot');
  await shown(page, 'products_list').getByTestId('list_item_title').first().click();
  await page.getByText('Sold by').click();
  await expect(page.getByText('Results for "Krua Pro Supply"')).toBeVisible();
  await page.getByTestId('tab_shopping').click();

  await locationButton(page).click();
  await chooseBySteps(page, 'Nan', 'Mueang Nan', 'Nai Wiang');
  await expect(popup).toContainText('Items in your basket will not be available for checkout');
  await button(page, 'Go back').click();
  await expect(locationButton(page)).toHaveText('10500, Si Lom');
  await expect(page.getByTestId('category_item_snacks')).toBeVisible();
  // Cancelling must leave the basket with the store of Si Lom, `02`. Only the confirmed change to
  // Patong below turns it into `05`. The backend's state is polled because the app updates it in
  // its own time.
  await expect.poll(() => basketOf().storeCodes).toEqual(['02']);

  await locationButton(page).click();
  await chooseByZipCode(page, 83150, 'Patong');
  await expect(popup).toContainText('changing zip-code might affect your basket');
  await button(page, 'Continue & Review basket').click();
  await expect(popup).toBeHidden();
  await expect(page.getByTestId('route_BasketMain')).toBeVisible();
  await expect.poll(() => basketOf().storeCodes).toEqual(['05']);
});

test('after a change of area, the basket shows the stock of the new stores, even while it is loading', async ({
  page,
}) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  fillBasket({ [CUPS]: 1, [RICE]: 2 });
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('tab_basket').click();
  // Proves that the basket was loaded while everything was available. The app now holds old stock
  // data that it could wrongly show after the change.
  await expect(page.getByRole('button', { name: 'Make Payment' })).toBeEnabled();
  await button(page, 'Back').filter({ visible: true }).click();
  await page.getByTestId('tab_shopping').click();
  await locationButton(page).click();
  await chooseByZipCode(page, 10500, 'Si Lom');
  await expect(lineOf(page, CUPS)).toContainText('Out of stock');
  // Set only after the popup has shown the new stock, so that the delay affects the basket screen
  // and not the popup.
  backend.fault({ on: '/basket', delayMs: 3000 });
  await button(page, 'Continue & Review basket').click();
  await expect(lineOf(page, CUPS)).toBeVisible();
  // One second is shorter than the delay of three. If the line first appeared with the old stock,
  // the delayed reply would come too late to correct it within this check.
  await expect(lineOf(page, CUPS)).toContainText('Out of stock', { timeout: 1000 });
});

test("if the areas can't be loaded, the customer can try again", async ({ page }) => {
  const areas = { on: '/user/api/v1/store-areas', status: 500 };
  // `fault` returns a function that ends the fault, so the test decides when the service works
  // again.
  const mend = backend.fault(areas);
  await page.goto('/');
  await page.getByTestId('location_step_0').click();
  await expect(button(page, 'Try again')).toBeVisible();
  mend();
  await button(page, 'Try again').click();
  await expect(button(page, 'Bangkok')).toBeVisible();

  // The search by zip code has to cope with the failure separately, even though the steps have
  // already loaded their areas.
  const mendSearch = backend.fault(areas);
  await field(page).fill('10240');
  await expect(button(page, 'Try again')).toBeVisible();
  mendSearch();
  await button(page, 'Try again').click();
  await expect(button(page, '10240, Khlong Chan')).toBeVisible();
});

test("if the first choice of an area can't be saved, the customer is asked again", async ({ page }) => {
  let answer = () => {};
  // The function passed to a promise runs at once, so `answer` is already the real `resolve` when
  // `fault` is called. The failed reply is held back until then, and `times: 1` lets the second
  // attempt succeed.
  const until = new Promise<void>((resolve) => (answer = resolve));
  backend.fault({ on: 'GetStoresByZipcodeSubdistrict', status: 400, until, times: 1 });
  await page.goto('/');
  await chooseByZipCode(page);
  answer();

  await expect(page.getByTestId('bottom_sheet').getByRole('alert')).toContainText('could not be changed');
  // A name without a zip code belongs to the steps; rows of the search start with the code.
  await button(page, 'Khlong Chan').click();
  await expect(locationButton(page)).toHaveText('10240, Khlong Chan');
});

test.describe('in Thai', () => {
  // Applies only to this group. The app gets no other hint about the language, so it has to follow
  // the browser's.
  test.use({ locale: 'th-TH' });

  test('the steps and the header name the area in Thai', async ({ page }) => {
    await page.goto('/');
    await chooseBySteps(page, 'กรุงเทพมหานคร', 'บางรัก', 'สีลม');
    await expect(locationButton(page)).toHaveText('10500, สีลม');
  });
});
