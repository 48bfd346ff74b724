import { type Customer, customers } from '@backend/data/customers';
import { backend } from '@backend/index';
import type { Page } from '@playwright/test';
import { haveLocation, openMore, webPage } from '../../e2e/support/steps';

/** Opens the app and brings it into the state for one picture, in either language. */
export type Scene = (page: Page) => Promise<unknown>;

export const PAGE_CALL = '/product/api/v2/content/flexi-page';

let letHomeCome = () => {};

/**
 * Delays the reply with the home page until the tab of the home page is tapped. Most scenes show other screens, and would need
 * twice as long if the home page were rendered first.
 */
function holdHomeBack() {
  const until = new Promise<void>((resolve) => {
    letHomeCome = resolve;
  });
  backend.fault({ on: PAGE_CALL, until });
}

export function tap(page: Page, testId: string) {
  if (testId === 'tab_shopping') letHomeCome();
  return page.getByTestId(testId).filter({ visible: true }).first().click();
}

export async function open(page: Page, path = '/') {
  await haveLocation(page);
  await page.goto(path);
}

export async function openSignIn(page: Page) {
  holdHomeBack();
  await open(page);
  await openMore(page);
  await page.getByRole('button', { name: /^(Login|เข้าสู่ระบบ)$/ }).click();
}

export async function signedIn(page: Page, customer: Customer = customers[0]) {
  await openSignIn(page);
  await webPage(page).getByRole('button', { name: customer.displayName }).click();
  await page.getByText(`${customer.firstName}!`).waitFor({ state: 'attached' });
}

export const afterOpening =
  (testId: string): Scene =>
  (page) =>
    open(page).then(() => tap(page, testId));

export const given =
  (arrange: () => unknown, scene: Scene): Scene =>
  (page) => {
    arrange();
    return scene(page);
  };

/** Use this as the `until` of a fault, so that the reply never arrives. */
export const never = new Promise(() => undefined);

/** All scenes. The outer key is the name of the sheet, the inner key is the caption of the picture. */
export type Scenes = Record<string, Record<string, Scene>>;

/** Signs in, waits until the member's cards have loaded, and then opens a link in the running app. */
export async function followAsMember(page: Page, path: string) {
  await signedIn(page);
  await page.getByTestId('points_badge').waitFor();
  await page.evaluate(`receiveLink(${JSON.stringify(path)})`);
}
