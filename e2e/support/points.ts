import { expect, type Page } from '@playwright/test';

/** In either language, for a customer who is signed in: opens the points dashboard as a link does. */
export async function openDashboard(page: Page, query = '') {
  await page.waitForFunction(() => localStorage.getItem('persist:accountLinkage')?.includes('isDefault'));
  await page.goto(`/loyalty-dashboard${query}`);
  await page.getByTestId('points_balance').waitFor();
}

export const signUpSheet = (page: Page) => page.getByTestId('bottom_sheet');

/** The last button of the sign-up's first and third step. */
export const rejoinButton = (page: Page) => signUpSheet(page).getByRole('button').last();

export async function sendDigits(page: Page, digits: string) {
  const field = signUpSheet(page).getByTestId('input_container');
  await field.fill(digits);
  await field.press('Enter');
}

/** From the More screen of a customer whose card is not linked. The badge takes no press while the balance loads. */
export const openIntroduction = (page: Page) =>
  expect(async () => {
    await page.getByTestId('points_badge').click({ timeout: 2000 });
    await expect(page.getByTestId('route_LoyaltyIntro')).toBeVisible({ timeout: 2000 });
  }).toPass();

/** For a customer who has cards and no default one. */
export async function chooseFirstCard(page: Page) {
  await page.getByTestId('tab_shopping').click();
  await page
    .getByTestId('link_account_toast_container')
    .getByRole('button', { name: /^(Select|เลือก)/ })
    .click();
  await page.getByRole('radio').first().click();
  await page.getByRole('button', { name: /Set as default|^ตั้งเป็น/ }).click();
}
