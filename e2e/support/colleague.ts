import { basketOf } from '@backend/services/basket/baskets';
import { type Browser, expect, type Page } from '@playwright/test';
import { haveLocation, signIn } from './steps';

export type Area = [zipCode?: number, subdistrict?: string];

/** Opens the app on a colleague's phone, signed in to the same account. */
export async function secondPhone(browser: Browser, ...area: Area) {
  const phone = await (await browser.newContext()).newPage();
  await phone.addInitScript(() => location.host && localStorage.setItem('cookieChoice', 'necessary'));
  await haveLocation(phone, ...area);
  await phone.goto('/');
  await signIn(phone);
  return phone;
}

/** Opens the express shop on this phone. This moves the shared basket to the express store. */
export async function lookIntoExpress(phone: Page) {
  await phone.getByTestId('tab_shopping').click();
  await phone.getByTestId('express-delivery-button').click();
  await expect.poll(() => basketOf().storeCodes).toEqual(['801']);
}
