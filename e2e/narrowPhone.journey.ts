import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { balanceOf, bookPoints } from '@backend/services/loyalty/ledger';
import { ordersNamed, payOrders } from '@backend/services/orders/book';
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/journey';
import { ORDERS, openOrder } from './support/orders';
import { searchFor, shown } from './support/search';
import { chooseAccount, haveLocation, openMore, setVisibility } from './support/steps';

test.use({ viewport: { width: 320, height: 693 } });

/** Returns the texts that are cut off, even if only a fraction of a pixel is missing. */
const cutTexts = (texts: Locator) =>
  texts.evaluateAll((elements) =>
    elements.flatMap((element) => {
      const text = document.createRange();
      text.selectNodeContents(element);
      const isCut = text.getBoundingClientRect().width > element.getBoundingClientRect().width;
      return isCut ? [element.textContent] : [];
    }),
  );

/** Returns the lines into which a text is wrapped. */
const linesOf = (text: Locator) =>
  text.evaluate((element) => {
    const lines: { top: number; words: string }[] = [];
    const nodes = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    for (let node = nodes.nextNode(); node; node = nodes.nextNode())
      for (const { 0: word, index } of (node.textContent ?? '').matchAll(/\s*\S+/g)) {
        const place = document.createRange();
        place.setStart(node, index + word.length - word.trimStart().length);
        place.setEnd(node, index + word.length);
        const { top } = place.getBoundingClientRect();
        const line = lines.at(-1);
        if (line && Math.abs(line.top - top) < 5) line.words += word;
        else lines.push({ top, words: word.trimStart() });
      }
    return lines.map(({ words }) => words);
  });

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

    test('the quick links on the home page and the prices of weighed goods are not cut off', async ({
      page,
    }) => {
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

    test("a date's time stays on one line, and a heading does not end with a single word on its own line", async ({
      page,
    }) => {
      await openSignedIn(page);
      await openOrder(page, ORDERS.outForDelivery);
      const placed = page.getByTestId('order_status_banner').getByText(/^(Placed on|สั่งซื้อเมื่อ)/);
      expect((await linesOf(placed)).at(-1)).toMatch(/^(at|เวลา) \d\d:\d\d/);

      await openMore(page);
      await page.getByText(/^(Switch membership card|สลับบัตรสมาชิก)$/).click();
      const [, ...further] = await linesOf(page.getByRole('dialog').getByRole('heading').first());
      expect(further.filter((line) => !/[ ก-๙]/.test(line))).toEqual([]);
    });

    test('the text on the express banner does not touch its button', async ({ page }) => {
      await haveLocation(page);
      await page.goto('/');
      const banner = page.getByTestId('express-delivery-button');
      const end = await banner.getByText(/40/).evaluate((element) => {
        const words = document.createRange();
        words.selectNodeContents(element);
        return words.getBoundingClientRect().right;
      });
      const button = await banner
        .getByText(/^(Shop now|ช้อปเลย)$/)
        .locator('..')
        .boundingBox();
      expect((button?.x ?? 0) - end).toBeGreaterThan(6);
    });

    test('the placeholder in the search box is not cut off', async ({ page }) => {
      await haveLocation(page);
      await page.goto('/category?categoryId=100');
      const placeholder = shown(page, 'input_search').getByText(/^(Search for products|ค้นหาสินค้า)$/);
      await expect(placeholder).toBeVisible();
      await expect.poll(() => cutTexts(placeholder)).toEqual([]);
    });

    test('the chip for a whole category shows the complete name', async ({ page }) => {
      await haveLocation(page);
      await page.goto('/category?categoryId=320');
      const name = page.getByTestId('category_filter_bar').getByRole('tab').first().locator('[dir]').first();
      await expect(name).toBeVisible();
      const hiddenHeight = await name.evaluate((element) => element.scrollHeight - element.clientHeight);
      expect(hiddenHeight).toBeLessThan(2);
    });
  });

test('when the QR code of a paid order disappears, the lines below it move up smoothly', async ({ page }) => {
  await openSignedIn(page);
  await openOrder(page, ORDERS.unpaid);
  const below = page.getByTestId('order_details').getByText('Delivery address');
  await expect(page.getByTestId('order_qr_image')).toBeVisible();
  await below.evaluate((element) => {
    const places = new Set<number>();
    Object.assign(window, { places });
    const look = () => {
      places.add(Math.round(element.getBoundingClientRect().top));
      requestAnimationFrame(look);
    };
    look();
  });
  await setVisibility(page, 'hidden');
  payOrders(ordersNamed(ORDERS.unpaid));
  await setVisibility(page, 'visible');
  await expect(page.getByTestId('order_qr')).toHaveCount(0);
  expect(await page.evaluate('places.size')).toBeGreaterThan(4);
});
