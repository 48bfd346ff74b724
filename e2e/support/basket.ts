import type { Page } from '@playwright/test';

/** Product ids in the catalogue of the sample back end. */
export const RICE = '31102';
export const POT = '81101';
export const EGGS = '22101';
export const MILK = '21102';

export const lineOf = (page: Page, productId: string) =>
  page.getByTestId(`basket_list_item_${productId}`).first();

/** Expands the voucher form or the points form. */
export const unfold = (page: Page, form: 'vocuher_form' | 'points_form') =>
  page.getByTestId(form).getByTestId('icon_button').click();

export async function scrollToSummary(page: Page) {
  await page.getByTestId('basket_summary_section_total_field').scrollIntoViewIfNeeded();
}

export async function swipeOpen(page: Page, productId: string) {
  await lineOf(page, productId).hover({ position: { x: 220, y: 20 } });
  const { x = 0, y = 0 } = (await lineOf(page, productId).boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + 20, y + 20, { steps: 8 });
  await page.mouse.up();
}
