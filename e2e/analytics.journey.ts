import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { expect, test } from './support/journey';

const setVisibility = (page: Page, value: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, value);

test('the retailer sees a visitor leave the app and come back', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button').first()).toBeVisible();
  await setVisibility(page, 'hidden');
  await expectEvent('appClose', { source: 'app', isLoggedIn: false, email: '' });
  await setVisibility(page, 'visible');
  await expectEvent('appOpen', { deviceId: await page.evaluate(() => localStorage.getItem('deviceId')) });
});
