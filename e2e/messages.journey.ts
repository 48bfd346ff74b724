import { customers } from '@backend/data/customers';
import { answerConsents } from '@backend/services/consent';
import type { Page } from '@playwright/test';
import { backend, expect, test } from './support/journey';
import { haveLocation, logOut, signIn } from './support/steps';

const card = (page: Page, text: string | RegExp) =>
  page.getByTestId('order_card').filter({ hasText: text, visible: true }).first();
const identity = (page: Page) => page.evaluate(() => Reflect.get(globalThis, 'pushService').identity);

async function openHome(page: Page, customer: (typeof customers)[number] = customers[0]) {
  await haveLocation(page);
  await page.goto('/');
  await signIn(page, customer);
  await page.getByTestId('tab_shopping').click();
}

const pressBell = (page: Page) => page.getByTestId('notification_button').filter({ visible: true }).click();

test('the bell opens the messages; they load ten at a time, and lose their unread mark once read', async ({
  page,
}) => {
  await openHome(page);
  await expect(page.getByTestId('unread_dot')).toBeVisible();
  await pressBell(page);
  await expect(page.getByTestId('top_tab_bar_badge')).toHaveText(['7', '3', '4']);

  await card(page, 'deals are in').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(backend.received('notificationRecordsV2').map(({ variables }) => variables?.offset)).toEqual([
      0, 10, 20,
    ]);
  }).toPass();

  await page.getByTestId('top_tab_bar-NotificationsPromotion').click();
  await expect(page.getByTestId('top_tab_bar_badge')).toHaveCount(0);
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByTestId('tab_shopping')).toBeVisible();
  await expect(page.getByTestId('unread_dot')).toHaveCount(0);
});

for (const [text, target] of [
  ['Back in stock', 'pdp_action_bar'],
  ['We have your order', 'route_OrderDetails'],
  ['Your points have arrived', 'route_LoyaltyReview'],
  ['deals are in', 'route_ProductList'],
  ['All that a café needs', 'screen_flexipage'],
] as const)
  test(`the message "${text}" opens the screen that it is about`, async ({ page }) => {
    await openHome(page);
    await pressBell(page);
    await card(page, text).click();
    await expect(page.getByTestId(target)).toBeVisible();
  });

test('a message with an ordinary web link opens it outside the app', async ({ page }) => {
  await openHome(page);
  await pressBell(page);
  await page.getByTestId('top_tab_bar-NotificationsAlert').click();
  const outside = page.context().waitForEvent('page');
  await card(page, 'Our terms have changed').click();
  await (await outside).waitForURL(/topic=terms/);
});

test('messages that failed to load can be loaded again, and a customer without messages can go back to shopping', async ({
  page,
}) => {
  answerConsents(customers[1]);
  await openHome(page, customers[1]);
  backend.fault({ on: 'notificationRecordsV2', status: 400, times: 1 });
  await pressBell(page);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Back to shopping' }).click();
  await expect(page.getByTestId('screen_homepage')).toBeVisible();
});

test('the push service stores who the customer is, until the logout', async ({ page }) => {
  await openHome(page);
  await expect
    .poll(() => identity(page))
    .toMatchObject({
      externalId: customers[0].cognitoUserId,
      language: 'en',
      tags: { is_logged_in: '1', active_tmid: expect.stringContaining('card-') },
      aliases: { 'Tovak Active TMID': expect.stringContaining('card-') },
    });
  await logOut(page);
  await expect
    .poll(async () => {
      const { externalId, tags, aliases } = await identity(page);
      return [externalId, tags, aliases];
    })
    .toEqual([undefined, {}, {}]);
});

test('a customer who has blocked notifications is told once how to allow them', async ({ page }) => {
  await page.addInitScript(() => Reflect.set(globalThis, 'pushPermission', 'blocked'));
  await haveLocation(page);
  await page.goto('/');
  await expect(page.getByText('You disabled notifications.')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.reload();
  await page.getByTestId('tab_more').click();
  await expect(page.getByText('You disabled notifications.')).toHaveCount(0);
});
