/*
 * Follows customers through choosing, adding, editing and deleting delivery addresses, and on to
 * the payment page. Most tests fill the basket, sign in and open the address list through
 * `openList`, and then work on the page as a customer would. The banner in the basket shows the
 * outcome on the screen, while `addressesOf` and `basketOf` show what the backend has stored.
 * Faults and remote values are set on the same backend, so a test can break a request or switch a
 * feature off at a chosen moment.
 */
import { customers } from '@backend/data/customers';
import { addressesOf } from '@backend/services/addresses/addressBook';
import { basketOf, fillBasket } from '@backend/services/basket/baskets';
import { answerConsents } from '@backend/services/consent';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { dragWithMouse } from './kit/gestures';
import { addressInput, buyOnInstalments, fillAddress, openAddresses } from './support/checkout';
import { backend, expect, test } from './support/journey';
import { haveLocation, signIn, webPage } from './support/steps';

/**
 * The tests rely on the first customer having three addresses, 5001 to 5003, with 5001 as the
 * default, and on the second customer having none.
 */
const [malee, somchai] = customers;

const banner = (page: Page) => page.getByTestId('delivery_address_banner');
const save = (page: Page) => page.getByRole('button', { name: 'Save', exact: true });
const checkout = (page: Page) => page.getByRole('button', { name: 'Make Payment' });
/**
 * The match has to be exact, because "District*" is also a part of "Subdistrict*" when case is
 * ignored.
 */
const picker = (page: Page, name: string) => page.getByLabel(`${name}*`, { exact: true });
/**
 * Gives the chosen option, so that a test can compare the name that the customer reads and not the
 * value behind it.
 */
const shownIn = (page: Page, name: string) => picker(page, name).locator('option:checked');

test.beforeEach(() => changeRemoteValues({ bc_address_tooltip_enabled: false }));

async function start(page: Page) {
  fillBasket({ '21104': 2 });
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
}

async function openList(page: Page) {
  await start(page);
  await openAddresses(page);
}

test('a new address gets a pin on the map and is saved; a failed save keeps what was typed', async ({
  page,
}) => {
  await openList(page);
  await page.getByTestId('address_add').click();
  await expect(addressInput(page, 'postalCode')).toHaveValue('10240');
  await expect(shownIn(page, 'Subdistrict')).toHaveText('Khlong Chan');
  await fillAddress(page, { email: 'nok@' });
  await expect(page.getByText('Enter a valid email address')).toBeVisible();
  await expect(save(page)).toBeDisabled();
  // The email may be left out: an invalid one blocks the button, but the saves below go through
  // with an empty field.
  await addressInput(page, 'email').fill('');
  await picker(page, 'District').selectOption({ label: 'Bueng Kum' });
  // A new district must also replace the subdistrict, because Khlong Chan, which was chosen
  // before, is not in Bueng Kum.
  await expect(shownIn(page, 'Subdistrict')).toHaveText('Khlong Kum');

  // This first press only leads to the map, as the address has no pin yet. The presses after the
  // map send the address.
  await save(page).click();
  await dragWithMouse(page.getByTestId('map-view'), 90, 0);
  await page.getByRole('button', { name: 'Use this location' }).click();

  // Only the first attempt fails, so the second save can succeed with the same form.
  backend.fault({ on: 'createUserAddress', status: 500, times: 1 });
  await save(page).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(addressInput(page, 'contactNumber')).toHaveValue('081 234 5678');
  await save(page).click();

  await expect(banner(page)).toContainText('10240, 7 Market Lane, Khlong Kum, Bueng Kum');
  await expect(checkout(page)).toBeEnabled();
  const saved = addressesOf(malee)[3];
  // The map was dragged sideways only, so the latitude of the pin still equals that of the
  // address.
  expect(saved).toMatchObject({ subDistrict_id: '102701', isDefault: false, user_latitude: saved?.latitude });
  // Dragging the map to the right moves its centre to the west, which lowers the longitude. A
  // missing address longitude counts as 0, and the check then fails, because longitudes in Bangkok
  // are around 100.
  expect(saved?.user_longitude).toBeLessThan(saved?.longitude ?? 0);
});

test('an address in another area first needs a pin, and then moves the basket to the store of its area', async ({
  page,
}) => {
  await openList(page);
  await page.getByTestId('address_card_5002').click();
  await page.getByTestId('address_confirm').click();
  await page.getByRole('button', { name: 'Use this location' }).click();
  await save(page).click();
  await expect(banner(page)).toContainText('10500, 45 Convent Road, Si Lom');
  // Polls, because the banner can change before the backend has moved the basket to the other
  // store.
  await expect.poll(() => basketOf().storeCodes).toEqual(['02']);

  await banner(page).click();
  await page.getByTestId('address_card_5001').click();
  // Address 5001 already has a pin, so this time no map comes between the choice and the banner.
  await page.getByTestId('address_confirm').click();
  await expect(banner(page)).toContainText('10240, 88/12');
  await expect(checkout(page)).toBeEnabled();
});

test('the checkout opens the map first if the address has no pin', async ({ page }) => {
  fillBasket({ '21104': 2 });
  // Starts in the area of address 5002, which has no pin. The customer therefore reaches the
  // checkout without having been sent to the map before.
  await haveLocation(page, 10500, 'Si Lom');
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('tab_basket').click();
  await checkout(page).click();
  await page.getByRole('button', { name: 'Use this location' }).click();
  await save(page).click();
  // Saving the pin does not continue to the payment by itself, so the button is pressed again.
  await checkout(page).click();
  await expect(webPage(page).getByText('45 Convent Road')).toBeVisible();
});

test('editing an address keeps its area, pin and default mark; closing the form asks first', async ({
  page,
}) => {
  const [before] = addressesOf(malee);
  await openList(page);
  await page.getByTestId('address_edit_5001').click();
  await addressInput(page, 'contactNumber').fill('0899999999');
  await page.getByTestId('address_close_button').click();
  // Going back must keep the typed number, because the save that follows is expected to store it.
  await page.getByRole('button', { name: 'No, go back' }).click();
  await save(page).click();
  await expect(banner(page)).toContainText('88/12');
  // Compares the whole address, so a changed area, pin or default mark would fail the test too.
  // Only `mobile` may differ.
  expect(addressesOf(malee)[0]).toEqual({ ...before, mobile: '0899999999' });
});

test('a deleted default address disappears everywhere and another one becomes the default, even if the reply is lost', async ({
  page,
}) => {
  await openList(page);
  await page.getByTestId('address_edit_5001').click();
  // The backend does delete the address, but the app never gets the answer. The form must still
  // close and the list must show the two addresses that are left.
  backend.fault({ on: 'deleteUserAddress', loseReply: true });
  await page.getByRole('button', { name: 'Delete address' }).click();
  // Without `exact`, the name would also match the "Delete address" button.
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByTestId('address_form')).toHaveCount(0);
  await expect(page.getByTestId(/^address_card_/)).toHaveCount(2);
  expect(addressesOf(malee)).toMatchObject([{ id: '5002', isDefault: true }, { id: '5003' }]);

  await page.getByTestId('address_card_5002').click();
  await page.getByTestId('address_confirm').click();
  await page.getByRole('button', { name: 'Use this location' }).click();
  await save(page).click();
  await expect(banner(page)).toContainText('10500, 45 Convent Road, Si Lom');
  await checkout(page).click();
  await expect(webPage(page).getByText('45 Convent Road')).toBeVisible();
});

test("if the addresses can't be loaded, the customer can try again, and a new address does not become the default", async ({
  page,
}) => {
  const isDefault = page.getByRole('checkbox', { name: 'Set as default address' });
  await start(page);
  // Set after the sign-in and without a number of times, so each request for the addresses fails
  // until `mend` is called.
  const mend = backend.fault({ on: 'getUserAddresses', status: 400 });
  await page.getByTestId('tab_basket').click();
  await expect(banner(page)).toContainText('Try again');
  await banner(page).click();
  await expect(page.getByTestId('load_failure')).toBeVisible();
  await page.getByTestId('address_add').click();
  await fillAddress(page);
  // The app has no list to tell it whether a default exists. It must not tick the box by itself,
  // but the customer may still do so.
  await expect(isDefault).not.toBeChecked();
  await expect(isDefault).toBeEnabled();

  mend();
  await save(page).click();
  await page.getByRole('button', { name: 'Use this location' }).click();
  await save(page).click();
  await expect(banner(page)).toContainText('7 Market Lane');
  // The new address is the fourth, and the first one is still the default.
  expect(addressesOf(malee).map((address) => address.isDefault)).toEqual([true, false, false, false]);
});

test('a customer without an address gets the form, and can correct the address while its pin is being set', async ({
  page,
}) => {
  answerConsents(somchai);
  fillBasket({ '21104': 2 }, somchai);
  await haveLocation(page);
  await page.goto('/');
  await signIn(page, somchai);
  await openAddresses(page);
  await fillAddress(page, { address: '1 Nowhere Road' });
  await page.getByTestId('address_save').click();
  // The map service can't find this address, so the pin starts in the middle of the area.
  await page.getByTestId('confirm_pin').waitFor();
  // Leaves the map without confirming the pin, so the address can still be changed in the form.
  await page.getByTestId('address_back_button').click();

  // In a URL, an unescaped # or & would cut this address short, so it also tests that the text
  // arrives whole.
  await addressInput(page, 'address').fill('Room #5, A&B Court');
  await page.getByTestId('address_save').click();
  await page.getByTestId('confirm_pin').click();
  await page.getByTestId('address_save').click();
  await expect(banner(page)).toContainText('Room #5, A&B Court');
  expect(addressesOf(somchai)).toMatchObject([{ isDefault: true }]);
});

test('with the full map switched off, the customer edits an address in a sheet and taps its small map to set the pin', async ({
  page,
}) => {
  changeRemoteValues({ bc_enable_map_enhancement: false });
  await openList(page);
  await page.getByTestId('address_edit_5002').click();
  // The address must have been looked up, and only once, before the tap sets another position.
  await expect.poll(() => backend.received('/geocode/')).toHaveLength(1);
  await page.getByTestId('map-view').click({ position: { x: 40, y: 40 } });
  await save(page).click();
  await expect(banner(page)).toContainText('10500, 45 Convent Road');
  // One decimal digit allows a difference of less than 0.05, so a latitude between 13.68 and 13.78
  // passes.
  expect(addressesOf(malee)[1]?.latitude).toBeCloseTo(13.73, 1);
});

test('with all older address forms, a purchase on instalments still lets the customer choose or add an address', async ({
  page,
}) => {
  const older = [
    'address_list_v2_enabled',
    'bc_enable_address_form_v2',
    'bc_enable_map_enhancement',
    'basket_api_enhancement',
  ];
  // Turns the list into an object with `false` for each flag. This happens before `start`, so the
  // app already loads with the older forms.
  changeRemoteValues(Object.fromEntries(older.map((flag) => [flag, false])));
  await start(page);
  await buyOnInstalments(page);
  await page.getByTestId('address_add').click();
  // The postal code is left empty to show that choosing a province fills it in.
  await fillAddress(page, { postalCode: '' });
  await picker(page, 'Province').selectOption({ label: 'Phuket' });
  await expect(addressInput(page, 'postalCode')).toHaveValue('83000');
  await picker(page, 'Subdistrict').selectOption({ label: 'Wichit' });
  // Choices in the form can start several look-ups, so only the last one is checked. Saving waits
  // for it and for the button to stop being busy.
  await expect.poll(() => backend.received('/geocode/').at(-1)?.url.search).toContain('83000');
  await expect(save(page)).not.toHaveAttribute('aria-busy', 'true');
  await save(page).click();
  await expect(page.getByTestId('address_card_6001')).toContainText('Mueang Phuket, Phuket');

  // Chooses an older address although a new one was just added, so that both ways are covered.
  await page.getByTestId('address_card_5001').click();
  await page.getByTestId('address_confirm').click();
  await expect(webPage(page).getByText('88/12')).toBeVisible();
});
