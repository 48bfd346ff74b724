import { type Customer, customers } from '@backend/data/customers';
import { findStoreArea, storesOfArea } from '@backend/data/stores';
import { expireTokens } from '@backend/services/auth';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import { expect, type Locator, type Page } from '@playwright/test';

/** The page in the visible web view. */
export const webPage = (page: Page) => page.locator('iframe:visible').last().contentFrame();

/**
 * Closes the open sheet with the Escape key, which acts like Android's back button. A sheet reacts to the key only once it has
 * the role `dialog`, a moment after it opens.
 */
export const pressBack = (page: Page) => page.getByRole('dialog').press('Escape');

export const openMore = (page: Page) => page.getByTestId('tab_more').click();

/** Chooses an account on the open sign-in page, and waits until the page has closed. */
export async function chooseAccount(page: Page, customer: Customer = customers[0]) {
  await webPage(page).getByRole('button', { name: customer.displayName }).click();
  await expect(page.getByTestId('webview_content')).toHaveCount(0);
}

/** Opens a product through a push notification, which works on any screen. */
export const openProduct = (page: Page, id: string) =>
  page.evaluate(`pushService.click({ additionalData: { deeplink: 'product?id=${id}' } })`);

/** Returns the position of an element, once it has stopped moving. */
export async function restingPlace(locator: Locator) {
  const look = () => locator.boundingBox();
  let place = await look();
  await expect(async () => {
    const before = place;
    place = await look();
    expect(place).toEqual(before);
  }).toPass({ intervals: [250] });
  return place;
}

/** Signs in from any screen with the tab bar, and stays on the More screen. Works only in English. */
export async function signIn(page: Page, customer: Customer = customers[0]) {
  await openMore(page);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
  await chooseAccount(page, customer);
  await expect(page.getByText(`${customer.firstName}!`)).toBeAttached();
}

/** Logs out from any screen with the tab bar, and ends on the home page. Works only in English. */
export async function logOut(page: Page) {
  await openMore(page);
  await page.getByText('Log out', { exact: true }).click();
  await page.getByRole('button', { name: 'Logout', exact: true }).click();
  await expect(page.getByTestId('screen_MoreList')).toBeHidden();
}

/** Lets an hour pass, both in the services and on the phone. The session's tokens expire, and the app has to renew them. */
export async function letSessionRunOut(page: Page) {
  expireTokens();
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 3_600_000;
  });
}

/**
 * Stores a delivery area, as if the visitor had chosen it on an earlier visit. Without an area, the zip-code sheet covers the
 * app. Call this before `page.goto`. If the visitor chooses another area later, that area is kept.
 */
export async function haveLocation(page: Page, zipCode = 10240, subdistrict = 'Khlong Chan') {
  const area = findStoreArea(zipCode, subdistrict);
  if (!area) throw new Error(`The sample back end has no ${subdistrict} in ${zipCode}`);
  const stores = storesOfArea(area).filter(({ speed }) => speed === 'regular');
  const slice = {
    zipCode,
    subdistrict,
    location: { zipcode: zipCode, subdistrict: area.s, subdistrictEn: area.se, status: area.status },
    stores,
    regularStores: stores,
    expressStores: storesOfArea(area).filter(({ speed }) => speed === 'express'),
    _persist: { version: -1, rehydrated: true },
  };
  const fields = Object.entries(slice).map(([name, value]) => [name, JSON.stringify(value)]);
  await page.addInitScript(
    ([key, entry]) => {
      if (window === window.top && location.host && !localStorage.getItem(key))
        localStorage.setItem(key, entry);
    },
    ['persist:multiStore', JSON.stringify(Object.fromEntries(fields))] as const,
  );
}

/** Chooses an area in the open zip-code sheet. */
export async function chooseByZipCode(page: Page, zipCode = 10240, subdistrict = 'Khlong Chan') {
  await page.getByTestId('input_zipcode').fill(String(zipCode));
  await page.getByRole('button', { name: `${zipCode}, ${subdistrict}`, exact: true }).click();
  await expect(page.getByTestId('input_zipcode')).toBeHidden();
}

/** Sends the app to the background, or brings it back. */
export const setVisibility = (page: Page, value: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, value);

/**
 * Puts the app in the background for some hours. `meanwhile` runs during this time, for example a change by a colleague on
 * another phone.
 */
export async function beAway(page: Page, hours: number, meanwhile: () => unknown) {
  await setVisibility(page, 'hidden');
  meanwhile();
  await page.evaluate((ms) => {
    const { now } = Date;
    Date.now = () => now() + ms;
  }, hours * 3_600_000);
  await setVisibility(page, 'visible');
}

/**
 * Ways to let time pass while others make changes. "After an hour in the foreground" needs `page.clock.install()` before
 * `page.goto`.
 */
export const LATER = {
  'after a night away': (page: Page, meanwhile: () => unknown) => beAway(page, 9, meanwhile),
  async 'after an hour in the foreground'(page: Page, meanwhile: () => unknown) {
    meanwhile();
    await page.clock.fastForward('01:00:00');
  },
};

/** Turns on a feature flag both in the remote values and in the debug menu, where some flags are off by default. */
export function turnOn(page: Page, flag: string) {
  changeRemoteValues({ [flag]: true });
  return page.addInitScript(
    (entry) => {
      if (window === window.top && location.host) localStorage.setItem('persist:root', entry);
    },
    JSON.stringify({ flags: JSON.stringify({ [flag]: true }) }),
  );
}
