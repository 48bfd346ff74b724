import { expect, type Page } from '@playwright/test';

const STEP = 400;
const BELOW_HEADER = 170;

export const shownPage = (page: Page) =>
  page.getByTestId(/^screen_(homepage|flexipage)$/).filter({ visible: true });

/** Scrolls the visible content page until the element is rendered, and places it below the header. */
export async function bringIntoView(page: Page, testId: string) {
  const list = shownPage(page);
  const target = list.getByTestId(testId).first();
  await expect(async () => {
    await list.evaluate((element, step) => element.scrollBy({ top: step }), STEP);
    await expect(target).toBeAttached({ timeout: 600 });
  }).toPass({ intervals: [50], timeout: 20_000 });
  const top = (await target.boundingBox())?.y ?? 0;
  await list.evaluate((element, distance) => element.scrollBy({ top: distance }), top - BELOW_HEADER);
  return target;
}

/** Opens the orders and then returns to the home page. Meanwhile, the app can add or remove campaign invitations. */
export async function lookElsewhere(page: Page) {
  await page.getByTestId('tab_orders').click();
  await expect(page.getByText('Order #').filter({ visible: true }).first()).toBeVisible();
  await page.waitForTimeout(700);
  await page.getByTestId('tab_shopping').click();
}

export const invitation = (page: Page, name = '') =>
  page.getByTestId('campaign_sign_up_banner').filter({ hasText: name });

/**
 * Opens another screen and then the home page again, until the campaign invitation is visible. The app adds the invitation only
 * while another screen covers the home page.
 */
export const seeInvitation = (page: Page, name?: string) =>
  expect(async () => {
    await lookElsewhere(page);
    await expect(invitation(page, name).first()).toBeVisible({ timeout: 1000 });
  }).toPass();
