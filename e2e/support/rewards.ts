import { expect, type Page } from '@playwright/test';

export const sheet = (page: Page) => page.getByTestId('bottom_sheet');

/** Enters a code in the visible form, which is on the dashboard or in the reward center's sheet. */
export async function sendCode(page: Page, code: string) {
  const form = page.getByTestId('reward_code_form').filter({ visible: true });
  await form.getByTestId('input_container').fill(code);
  await form.getByTestId('reward_code_activate').click();
}

export const openMyRewards = (page: Page) =>
  page.getByRole('tab', { name: /^(My Rewards|รางวัลของฉัน)$/ }).click();

/** Scrolls down the visible list until the row appears. */
export async function scrollToRow(page: Page, testId: string) {
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(page.getByTestId(testId)).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [0] });
}
