import { expect, type Page } from '@playwright/test';

/** Opens the points dashboard through a link, in either language. The customer must be signed in. */
export async function openDashboard(page: Page, query = '') {
  await page.waitForFunction(() => localStorage.getItem('persist:accountLinkage')?.includes('isDefault'));
  await page.goto(`/loyalty-dashboard${query}`);
  await page.getByTestId('points_balance').waitFor();
}

export const signUpSheet = (page: Page) => page.getByTestId('bottom_sheet');

/** The main button in the first and the third step of the sign-up for a campaign. */
export const rejoinButton = (page: Page) => signUpSheet(page).getByRole('button').last();

export async function sendDigits(page: Page, digits: string) {
  const field = signUpSheet(page).getByTestId('input_container');
  await field.fill(digits);
  await field.press('Enter');
}

/**
 * Opens the introduction to the loyalty programme from the More screen. The customer must have no linked card. The badge
 * ignores taps while the points load, so the function repeats the tap.
 */
export const openIntroduction = (page: Page) =>
  expect(async () => {
    await page.getByTestId('points_badge').click({ timeout: 2000 });
    await expect(page.getByTestId('route_LoyaltyIntro')).toBeVisible({ timeout: 2000 });
  }).toPass();

/** Makes the first card the default one. The customer must have cards, but no default card yet. */
export async function chooseFirstCard(page: Page) {
  await page.getByTestId('tab_shopping').click();
  await page
    .getByTestId('link_account_toast_container')
    .getByRole('button', { name: /^(Select|เลือก)/ })
    .click();
  await page.getByRole('radio').first().click();
  await page.getByRole('button', { name: /Set as default|^ตั้งเป็น/ }).click();
}
