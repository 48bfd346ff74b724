import type { Page } from '@playwright/test';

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
