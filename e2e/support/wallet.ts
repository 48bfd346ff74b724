import type { Page } from '@playwright/test';

export const walletButton = (page: Page) => page.getByTestId('entry_points').getByRole('button').last();

export async function register(page: Page, thaiId = '1234567890123') {
  await page.getByTestId('thaiId').fill(thaiId);
  await page.getByTestId('tmn-button').click();
}

export const openPartner = (page: Page) => page.getByText(/^(Ovilo|โอวิโล)$/).click();
