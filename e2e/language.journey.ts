/*
 * Changes the language in the app and on the device, then checks the labels, the product names and
 * the locale stored for the customer. Baskets and remote values are set by calling backend
 * functions directly, before the app loads; after that the tests act through the page.
 * `changeDeviceLanguage` ends on the home page, so a screen can be opened from there a second
 * time.
 */
import { customers } from '@backend/data/customers';
import { fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import { userDetails } from '@backend/services/user';
import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { lineOf, RICE } from './support/basket';
import { listRow, openFavourites } from './support/favourites';
import { backend, expect, test } from './support/journey';
import { ORDERS, openOrder } from './support/orders';
import { chooseByZipCode, haveLocation, openMore, setVisibility, signIn } from './support/steps';

test('a new language applies at once and is kept after a restart', async ({ page }) => {
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
  await page.getByText('Language / ภาษา').click();
  await page.getByRole('radio', { name: 'ไทย' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('ภาษา / Language')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expectEvent('LanguagePreferenceUpdate', { status: 'success', locale: 'TH' });
  // Reads the backend once, without retrying, so it must come after the event that reports
  // success.
  expect(userDetails(customers[0]).locale).toBe('TH');

  // Loads the app anew in the same browser context, so stored data survives but everything in
  // memory is gone.
  await page.goto('/');
  await openMore(page);
  await expect(page.getByText('ภาษา / Language')).toBeVisible();
  // This button switches at once: there is no list of radio buttons and nothing to confirm.
  await page.getByRole('button', { name: 'EN', exact: true }).click();
  await expect(page.getByText('Language / ภาษา')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
});

/** Changes the device's language to Thai. The app then asks which language to use, and opens the home page after the choice. */
async function changeDeviceLanguage(page: Page) {
  await setVisibility(page, 'hidden');
  // `navigator.languages` can't simply be assigned, so the property is redefined. This is done
  // while the app is hidden, so that the new value is in place when it becomes visible again. It
  // lasts until the next page load.
  await page.evaluate(() => Object.defineProperty(navigator, 'languages', { get: () => ['th-TH'] }));
  await setVisibility(page, 'visible');
  await page.getByRole('button', { name: 'ภาษาไทย' }).click();
  await expect(page.getByTestId('route_homepage')).toBeVisible();
}

// Each entry holds a name for the title, a way to open the screen, and one product's name in
// English and in Thai. `satisfies` checks the entries and gives `page` its type. The way to open
// is used twice, before and after the change, so it must work from the home page both times.
for (const [name, open, text, thai] of [
  [
    'a product list',
    (page) => page.evaluate(`receiveLink('/products?collectionId=300')`),
    'Jasmine Rice',
    'ข้าวหอมมะลิ',
  ],
  ['the basket', (page) => page.getByTestId('tab_basket').click(), 'Jasmine Rice', 'ข้าวหอมมะลิ'],
  [
    'a favourite list',
    async (page) => {
      await openFavourites(page);
      await listRow(page, 'Weekly order').click();
    },
    'Carrot',
    'แครอท',
  ],
  ['an order', (page) => openOrder(page, ORDERS.unpaid), 'Jasmine Rice', 'ข้าวหอมมะลิ'],
] satisfies [string, (page: Page) => Promise<unknown>, string, string][])
  test(`after a change of language, ${name} shows its products in the new language`, async ({ page }) => {
    changeRemoteValues({ bc_address_tooltip_enabled: false });
    fillBasket({ [RICE]: 2 });
    await haveLocation(page);
    await page.goto('/');
    await signIn(page);
    await open(page);
    // Only visible matches count, so a text left in a hidden screen can neither pass nor fail the
    // checks.
    const products = (name: string) => page.getByText(name).filter({ visible: true });
    await expect(products(text).first()).toBeVisible();
    await changeDeviceLanguage(page);
    await open(page);
    // Waits for the Thai name first. The other way round, the absence of the English name could
    // pass while the list is still empty.
    await expect(products(thai).first()).toBeVisible();
    await expect(products(text)).toHaveCount(0);
  });

test('after a change of language, the basket is in the new language, even while it is loading', async ({
  page,
}) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  fillBasket({ [RICE]: 2 });
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('tab_basket').click();
  await expect(lineOf(page, RICE)).toContainText('Jasmine Rice');
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await openMore(page);
  await page.getByRole('button', { name: 'ไทย', exact: true }).click();
  // Makes sure the basket line is already in Thai before the answers are slowed down.
  await expect(lineOf(page, RICE)).toContainText('ข้าวหอมมะลิ');
  // From here a basket answer takes 3000 ms. The Thai name must be there within 1000 ms of the
  // line becoming visible, so a line that shows English until the answer arrives fails.
  backend.fault({ on: '/basket', delayMs: 3000 });
  await page.getByTestId('tab_basket').click();
  await expect(lineOf(page, RICE)).toBeVisible();
  await expect(lineOf(page, RICE)).toContainText('ข้าวหอมมะลิ', { timeout: 1000 });
});

test.describe('on a device in French', () => {
  test.use({ locale: 'fr-FR' });

  test('the app asks for a language', async ({ page }) => {
    await haveLocation(page);
    await page.goto('/');
    await expect(page.getByText('You have changed device language')).toBeVisible();
    await page.getByRole('button', { name: 'ภาษาไทย' }).click();
    // The location is already known, so no second sheet may follow the choice of language.
    await expect(page.getByTestId('bottom_sheet')).toHaveCount(0);
    await openMore(page);
    await expect(page.getByText('ภาษา / Language')).toBeVisible();
  });

  test('the first start asks for the language, and then for the delivery area', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByText('You have changed device language')).toBeVisible();
    // Exactly one sheet: the question about the delivery area must wait until the language is
    // chosen.
    await expect(page.getByTestId('bottom_sheet')).toHaveCount(1);
    await page.getByRole('button', { name: 'ภาษาไทย' }).click();
    await chooseByZipCode(page, 10500, 'สีลม');
    await expect(page.getByTestId('floating_header').getByTestId('btn_select_zipcode')).toHaveText(
      '10500, สีลม',
    );
  });
});
