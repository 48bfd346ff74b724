import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { balanceOf, bookPoints } from '@backend/services/loyalty/ledger';
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/journey';
import { searchFor, shown } from './support/search';
import { chooseAccount, haveLocation, openMore } from './support/steps';

test.use({ viewport: { width: 320, height: 693 } });

/** The texts that end in dots, also those that are too long by a part of a point. */
const cutTexts = (texts: Locator) =>
  texts.evaluateAll((elements) =>
    elements.flatMap((element) => {
      const text = document.createRange();
      text.selectNodeContents(element);
      const isCut = text.getBoundingClientRect().width > element.getBoundingClientRect().width;
      return isCut ? [element.textContent] : [];
    }),
  );

async function openSignedIn(page: Page) {
  await haveLocation(page);
  await page.goto('/');
  await openMore(page);
  await page.getByRole('button', { name: /^(Login|เข้าสู่ระบบ)$/ }).click();
  await chooseAccount(page);
  await page.getByTestId('tab_shopping').click();
}

for (const [locale, keyword] of [
  ['en-GB', 'pork'],
  ['th-TH', 'หมู'],
] as const)
  test.describe(`on the narrowest phone (${locale})`, () => {
    test.use({ locale });

    test('the quick entries on home and the prices of weighed goods are whole', async ({ page }) => {
      bookPoints(KITCHEN_CARD, { points: 80 - balanceOf(KITCHEN_CARD), eventName: 'REDEEM' });
      await openSignedIn(page);
      const entries = page.getByTestId('entry_points').getByRole('button');
      await expect(entries).toHaveCount(3);
      expect(await cutTexts(entries.locator('[dir]'))).toEqual([]);

      await searchFor(page, keyword);
      const prices = shown(page, 'products_list').getByTestId(/_total_display_price$/);
      await expect(prices.first()).toContainText(/\/(kg|กก)/);
      expect(await cutTexts(prices)).toEqual([]);
    });
  });
