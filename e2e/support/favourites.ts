import type { Locator, Page } from '@playwright/test';
import { openMore } from './steps';

/** Opens the favourite lists in either language, from any screen with the tab bar. */
export async function openFavourites(page: Page) {
  await openMore(page);
  await page
    .getByTestId('screen_MoreList')
    .getByText(/^(Favourite list|รายการโปรด)$/)
    .click();
}

export const listRow = (page: Page, name: string) =>
  page.getByTestId('favourite_list_item').filter({ hasText: name, visible: true });

export const itemRow = (page: Page, productId: string) =>
  page.getByTestId(`favourite_item_list_item_${productId}`);

export async function swipeAside(row: Locator) {
  await row.hover({ position: { x: 220, y: 20 } });
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
  const { mouse } = row.page();
  await mouse.down();
  await mouse.move(x + 20, y + 20, { steps: 8 });
  await mouse.up();
}

export const nameField = (page: Page) => page.getByTestId('create_list_modal').getByRole('textbox');
