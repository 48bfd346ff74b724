import type { Page } from '@playwright/test';
import { searchFor, shown } from './search';

/** Products of the sample catalogue that have promotions: the text that finds each product, and its id. */
export const BEANS = ['Light Roast Arabica Beans', '52104'] as const;
export const INSTANT_COFFEE = ['Instant Coffee', '52106'] as const;
export const CASHEWS = ['Roasted Cashews', '41104'] as const;
export const DEGREASER = ['Kitchen Degreaser', '71104'] as const;
export const CUPS = ['Paper Cups', '72202'] as const;
export const ICE_CREAM = ['Chocolate Ice Cream', '23202'] as const;

export const promotionRow = (page: Page, id: string) => shown(page, new RegExp(`^promotion_row_.*${id}$`));

/** Searches for a product from any screen with a search box, and opens its page. */
export async function openBySearch(page: Page, [text, id]: readonly [string, string]) {
  await searchFor(page, text);
  await shown(page, 'route_Search').locator(`img[src*="${id}"]`).last().click();
  await shown(page, /promotion_card$/)
    .first()
    .waitFor();
}
