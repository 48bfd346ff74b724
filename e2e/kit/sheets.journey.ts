/*
 * Checks how bottom sheets close, stay open and scroll. The number in `closings` is the witness:
 * it must rise by one when a sheet closes and stay at 0 after a gesture that should leave it open.
 * The ways to close share one signature, so a single loop can apply them to both kinds of sheet.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../support/journey';
import { pressBack } from '../support/steps';
import { dragWithMouse, openStory, swipe } from './gestures';

const title = (page: Page) => page.getByText('Delivery options');
const pressButton = (page: Page) => page.getByText('Got it').click();
const dragDown = (page: Page) => swipe(title(page), 0, 140);
const tapOutside = async (page: Page) => {
  // Waits for the backdrop. It is mounted a moment after the sheet opens, so that a double tap doesn't close the sheet again.
  await page.getByTestId('bottom_sheet_backdrop').waitFor();
  // The title must have stopped moving, so that the tap at a fixed point doesn't land while the
  // sheet is still sliding in.
  await title(page).hover({ trial: true });
  await page.touchscreen.tap(200, 300);
};

const waysToClose = {
  plain: [tapOutside, dragDown, pressBack, pressButton, (page: Page) => dragWithMouse(title(page), 0, 140)],
  'second generation': [dragDown, pressBack, pressButton],
};

for (const [story, ways] of Object.entries(waysToClose)) {
  test(`the ${story} sheet reports once that it was closed, in whatever way, and can be opened again`, async ({
    page,
  }) => {
    await openStory(page, 'Sheets', story);
    // `count` starts at 0, so the first way expects `1` and the fifth `5`. A way that reported
    // twice would break the exact match.
    for (const [count, close] of ways.entries()) {
      await expect(page.getByText('Got it')).toBeInViewport({ ratio: 1 });
      await close(page);
      await expect(title(page)).toHaveCount(0);
      await expect(page.getByTestId('closings')).toHaveText(String(count + 1));
      // Opens the sheet for the next way to close it; the check at the top of the loop waits until
      // it is fully in view.
      await page.getByText('Open').click();
    }
  });
}

test('a sheet that is dragged only by its handle ignores a drag on its content', async ({ page }) => {
  await openStory(page, 'Sheets', 'top button');
  await dragDown(page);
  // Waits for the sheet to come to rest. Checked at once, `0` could pass before a closing was
  // reported.
  await title(page).hover({ trial: true });
  await expect(page.getByTestId('closings')).toHaveText('0');
  await swipe(page.getByTestId('bottom_sheet_handle'), 0, 150);
  await expect(page.getByTestId('closings')).toHaveText('1');
});

test('a long list scrolls both ways inside its sheet', async ({ page }) => {
  await openStory(page, 'Sheets', 'long list');
  const row = (number: number) => page.getByText(`Weekly order ${number}`, { exact: true });
  await swipe(row(12), 0, -300);
  await expect(row(1)).not.toBeInViewport();
  // One swipe of 300 may not undo the first scroll, so the swipe is repeated until the first row
  // is back. The `0` below then proves that these downward swipes scrolled the list and didn't
  // close the sheet.
  await expect(async () => {
    await swipe(page.getByTestId('bottom_sheet'), 0, 300);
    await expect(row(1)).toBeInViewport({ timeout: 1000 });
  }).toPass({ timeout: 20_000 });
  await expect(page.getByTestId('closings')).toHaveText('0');
});

test('the second-generation sheet stays open when its backdrop is tapped, and its field accepts text', async ({
  page,
}) => {
  await openStory(page, 'Sheets', 'second generation with a field');
  const field = page.getByRole('textbox');
  await field.tap();
  await page.keyboard.type('Bakery');
  await page.touchscreen.tap(200, 300);
  await field.hover({ trial: true });
  await expect(field).toHaveValue('Bakery');
  await page.getByTestId('icon_button').tap();
  await expect(page.getByTestId('closings')).toHaveText('1');
});
