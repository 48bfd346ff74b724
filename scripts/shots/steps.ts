import { type Customer, customers } from '@backend/data/customers';
import { backend } from '@backend/index';
import type { Page } from '@playwright/test';
import { haveLocation, openMore, webPage } from '../../e2e/support/steps';

/** Brings a fresh app into one state, in either language. */
export type Scene = (page: Page) => Promise<unknown>;

export const PAGE_CALL = '/product/api/v2/content/flexi-page';

let letHomeCome = () => {};

/** Drawing the home page is half the cost of a scene that only passes through it: it waits for a tap on its tab. */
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

/** For a fault's `until`: the reply never comes. */
export const never = new Promise(() => undefined);

/** By sheet, and in it by caption. */
export type Scenes = Record<string, Record<string, Scene>>;

/** A link pressed in the running app, once a member's cards are known. */
export async function followAsMember(page: Page, path: string) {
  await signedIn(page);
  await page.getByTestId('points_badge').waitFor();
  await page.evaluate(`receiveLink(${JSON.stringify(path)})`);
}
