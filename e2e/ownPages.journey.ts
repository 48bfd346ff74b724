import { basketOf, basketQuantities, fillBasket, moveToStores } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import { RICE } from './support/basket';
import { lookIntoExpress, secondPhone } from './support/colleague';
import { expect, test } from './support/journey';
import { haveLocation, setVisibility, signIn, webPage } from './support/steps';

/** Two products that the express store does not sell. */
const CUPS = '72202';
const WATER = '51102';

// The tests need more time, because two phones start one after the other.
test.describe.configure({ timeout: 180_000 });

test.beforeEach(async ({ page }) => {
  await haveLocation(page);
});

test("the basket's web page sells what this phone's store has, even if a colleague opens another store", async ({
  page,
  browser,
}) => {
  changeRemoteValues({ bc_enable_standalone_basket: true });
  fillBasket({ [CUPS]: 1, [RICE]: 2 });
  await page.goto('/');
  await signIn(page);
  await lookIntoExpress(await secondPhone(browser));
  await page.getByTestId('tab_basket').click();
  const onPage = webPage(page);
  await expect(onPage.getByTestId('basket_total')).toHaveText(/^1,/);

  await setVisibility(page, 'hidden');
  moveToStores(basketOf(), '801');
  await setVisibility(page, 'visible');
  await expect.poll(() => basketOf().storeCodes).toEqual(['01']);
  await expect(onPage.getByTestId('basket_total')).toHaveText(/^1,/);
  await onPage.getByRole('button', { name: 'Check out' }).click();
  await expect(webPage(page).getByTestId('checkout_total')).toHaveText(/^1,/);
});

test('a customer can order products again from their own store while a colleague has the express shop open', async ({
  page,
  browser,
}) => {
  await page.goto('/');
  await signIn(page);
  await lookIntoExpress(await secondPhone(browser));
  await page.getByTestId('tab_shopping').click();
  await page.getByRole('button', { name: 'Select items to re-order' }).first().click();
  await webPage(page).locator(`[value="${WATER}"]`).check();
  await webPage(page).getByRole('button', { name: 'Add to basket' }).click();
  await expect(webPage(page).getByText('Added to your basket')).toBeVisible();
  expect(Object.keys(basketQuantities())).toEqual([WATER]);
});
