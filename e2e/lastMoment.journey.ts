/*
 * Checks that a changed quantity reaches the backend even if the app gets no more time to run,
 * because its tab closes or it goes to the background. Each entry of `CHOICES` works on a basket
 * line as well as on a favourite row. The result is read from the backend, since the page may
 * already be gone.
 */
import { basketQuantities, fillBasket } from '@backend/services/basket/baskets';
import { favouriteQuantities } from '@backend/services/favourites';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Locator, Page } from '@playwright/test';
import { EGGS, lineOf, MILK, RICE } from './support/basket';
import { itemRow, listRow, openFavourites } from './support/favourites';
import { expect, test } from './support/journey';
import { haveLocation, setVisibility, signIn } from './support/steps';

const CHOICES = {
  'a quantity that was just changed': (row: Locator) => row.getByTestId(/_increase_qty$/).click(),
  'a quantity that is still being typed': (row: Locator) => row.getByRole('textbox').fill('4'),
};

/** Stops all timers, as a phone does when the app is in the background. */
const stopTimers = async (page: Page) => page.clock.pauseAt(await page.evaluate(() => Date.now() + 60_000));

test.beforeEach(async ({ page }) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  await haveLocation(page);
});

for (const [name, choose] of Object.entries(CHOICES)) {
  test(`${name} is saved in the basket even if the browser tab is closed at once, and so is the change before it`, async ({
    page,
  }) => {
    // Both start at 3, so one press on plus and typing `4` give the same result.
    fillBasket({ [MILK]: 3, [RICE]: 3 });
    await page.goto('/');
    await signIn(page);
    await page.getByTestId('tab_basket').click();
    await expect(page.getByRole('button', { name: 'Make Payment' }).last()).toBeEnabled();
    await choose(lineOf(page, MILK));
    await choose(lineOf(page, RICE));
    // Without `runBeforeUnload` the page would close without running its `beforeunload` handlers.
    await page.close({ runBeforeUnload: true });
    await expect.poll(basketQuantities).toEqual({ [MILK]: 4, [RICE]: 4 });
  });

  test(`${name} is saved in the favourite list even if the app goes to the background at once`, async ({
    page,
  }) => {
    // Installed before the app loads, so that the app's timers run on this clock.
    await page.clock.install();
    await page.goto('/');
    await signIn(page);
    await openFavourites(page);
    await listRow(page, 'Weekly order').click();
    const eggs = itemRow(page, EGGS);
    await expect(eggs.getByRole('textbox')).toHaveValue('3');
    // No delayed save can fire from here on, so hiding the app has to trigger it.
    await stopTimers(page);
    await choose(eggs);
    await setVisibility(page, 'hidden');
    await expect.poll(() => favouriteQuantities()['Weekly order']?.[EGGS]).toBe(4);
  });
}
