import { type Customer, customers } from '@backend/data/customers';
import { findStoreArea, storesOfArea } from '@backend/data/stores';
import { expireTokens } from '@backend/services/auth';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import { expect, type Locator, type Page } from '@playwright/test';

/** The page in the web view that is showing. Covered screens stay in the document, hidden. */
export const webPage = (page: Page) => page.locator('iframe:visible').last().contentFrame();

/** Asks the open sheet to close, as Android's back button does. It listens once it is a dialog, not from its first frame. */
export const pressBack = (page: Page) => page.getByRole('dialog').press('Escape');

export const openMore = (page: Page) => page.getByTestId('tab_more').click();

/** Answers the sign-in page, however it was opened, and waits until it has closed. */
export async function chooseAccount(page: Page, customer: Customer = customers[0]) {
  await webPage(page).getByRole('button', { name: customer.displayName }).click();
  await expect(page.getByTestId('webview_content')).toHaveCount(0);
}

/** By a push, which a customer can tap on any screen. */
export const openProduct = (page: Page, id: string) =>
  page.evaluate(`pushService.click({ additionalData: { deeplink: 'product?id=${id}' } })`);

/** Where something stands on the screen, once it has stopped moving. */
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

/** Starts from any screen with the tab bar, in English, and ends on the More screen. */
export async function signIn(page: Page, customer: Customer = customers[0]) {
  await openMore(page);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
  await chooseAccount(page, customer);
  await expect(page.getByText(`${customer.firstName}!`)).toBeAttached();
}

/** Starts from any screen with the tab bar, in English, and ends on the home page. */
export async function logOut(page: Page) {
  await openMore(page);
  await page.getByText('Log out', { exact: true }).click();
  await page.getByRole('button', { name: 'Logout', exact: true }).click();
  await expect(page.getByTestId('screen_MoreList')).toBeHidden();
}

/** The hour of the session's tokens goes by, for the services and for the phone. The app has to renew them. */
export async function letSessionRunOut(page: Page) {
  expireTokens();
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 3_600_000;
  });
}

/**
 * Without a location the zip-code sheet covers the app. Before `page.goto`, this makes the visitor one who chose
 * a served area on an earlier visit; a location chosen later stays.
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

/** Others go on meanwhile: a colleague on another phone, or the shop. */
export async function beAway(page: Page, hours: number, meanwhile: () => unknown) {
  await setVisibility(page, 'hidden');
  meanwhile();
  await page.evaluate((ms) => {
    const { now } = Date;
    Date.now = () => now() + ms;
  }, hours * 3_600_000);
  await setVisibility(page, 'visible');
}

/** After which a screen shows what others have done. The second needs `page.clock.install()` before `page.goto`. */
export const LATER = {
  'after a night away': (page: Page, meanwhile: () => unknown) => beAway(page, 9, meanwhile),
  async 'after an hour in front'(page: Page, meanwhile: () => unknown) {
    meanwhile();
    await page.clock.fastForward('01:00:00');
  },
};

/** For a flag whose debug-menu switch starts off. */
export function turnOn(page: Page, flag: string) {
  changeRemoteValues({ [flag]: true });
  return page.addInitScript(
    (entry) => {
      if (window === window.top && location.host) localStorage.setItem('persist:root', entry);
    },
    JSON.stringify({ flags: JSON.stringify({ [flag]: true }) }),
  );
}
