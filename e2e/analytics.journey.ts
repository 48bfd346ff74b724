/*
 * Checks that hiding the page reports `appClose` and showing it again reports `appOpen`, for a
 * visitor who is not signed in.
 */
import { expectEvent } from './support/analytics';
import { expect, test } from './support/journey';
import { setVisibility } from './support/steps';

test('events are sent when a visitor leaves the app and when they come back', async ({ page }) => {
  await page.goto('/');
  // The app must be running before it is hidden.
  await expect(page.getByRole('button').first()).toBeVisible();
  await setVisibility(page, 'hidden');
  await expectEvent('appClose', { source: 'app', isLoggedIn: false, email: '' });
  await setVisibility(page, 'visible');
  await expectEvent('appOpen', { deviceId: await page.evaluate(() => localStorage.getItem('deviceId')) });
});
