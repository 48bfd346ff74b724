import { expectEvent } from './support/analytics';
import { expect, test } from './support/journey';
import { setVisibility } from './support/steps';

test('the retailer sees a visitor leave the app and come back', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button').first()).toBeVisible();
  await setVisibility(page, 'hidden');
  await expectEvent('appClose', { source: 'app', isLoggedIn: false, email: '' });
  await setVisibility(page, 'visible');
  await expectEvent('appOpen', { deviceId: await page.evaluate(() => localStorage.getItem('deviceId')) });
});
