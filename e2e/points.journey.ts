import { readFileSync } from 'node:fs';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { backend, expect, test } from './support/journey';
import { openDashboard } from './support/points';
import { haveLocation, letSessionRunOut, signIn, webPage } from './support/steps';

const rows = (page: Page) => page.getByTestId('ledger_row');
const back = (page: Page) =>
  page.getByRole('button', { name: 'Back' }).filter({ visible: true }).first().click();
const pagesAsked = (operation: string) => backend.received(operation).map(({ variables }) => variables?.page);

async function scrollUntil(page: Page, text: string) {
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(page.getByText(text).first()).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });
}

test.beforeEach(async ({ page }) => {
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
});

test('a member sees the points, the tier, the campaign and the spending of each month', async ({ page }) => {
  await openDashboard(page, '?showHistory=false&signUpCampaign=OSTELO_CLUB_MONTHLY_2024');
  await expect(page.getByTestId('points_balance')).toHaveText('2,480 = 2,480 ฿');
  await expect(page.getByText('00-1001001-00-116')).toBeVisible();
  for (const points of [49, 248])
    await expect(page.getByText(new RegExp(`^${points} points will expire on`))).toBeVisible();
  await expect(page.getByText('46,800฿/60,000฿')).toBeVisible();

  await page.getByRole('button', { name: 'Silver' }).click();
  await expect(page.getByText(/^Spend 13,200฿ more to reach Gold tier before/)).toBeVisible();
  await page.getByRole('button', { name: 'View spending history' }).click();
  await expect(page.getByTestId('spending_row').first()).toBeVisible();
  await scrollUntil(page, 'Ref #7290000');
  expect(pagesAsked('GetCampaignSpendingHistory')).toEqual(['1', '2']);

  await page.getByRole('combobox').selectOption({ index: 7 });
  await expect(page.getByText('39,999.50฿')).toBeVisible();
  await page.getByRole('combobox').selectOption({ index: 12 });
  await expect(page.getByText('You have no spending history')).toBeVisible();

  await back(page);
  await back(page);
  await page.getByRole('button', { name: /You are an eligible Pelvar\+ member/ }).click();
  await expect(page.getByText('Grey Diamond tier')).toBeVisible();
  await back(page);
  await page.getByRole('link', { name: 'E-code Offer' }).click();
  await expect(webPage(page).getByText('Where do I find a code?')).toBeVisible();
  await page.getByTestId('webview_close_icon').click();
  await page.getByRole('button', { name: 'Loyalty Program FAQ' }).click();
  await expect(page.getByText('How do I collect points?')).toBeVisible();
  // Checks that opening these pages has not signed the member up for a campaign.
  expect(backend.received('/campaign/').filter(({ body }) => body.includes('campaignSignUp'))).toEqual([]);
});

test('a campaign that the member has joined stays visible if no other campaigns are offered', async ({
  page,
}) => {
  changeRemoteValues({ campaigns_signup_v2_enabled: false });
  await page.reload();
  await openDashboard(page);
  await expect(page.getByText('46,800฿/60,000฿')).toBeVisible();
});

test('the points history loads more on scrolling, retries a page that failed, and opens the order of an entry', async ({
  page,
}) => {
  await openDashboard(page);
  await letSessionRunOut(page);
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(rows(page).first()).toBeVisible();

  backend.fault({ on: 'getPointHistoryV2', status: 400, times: 1 });
  await scrollUntil(page, 'Try again');
  await page.getByTestId('list_footer_failed').getByRole('button').click();
  await scrollUntil(page, 'Fresh food monthly reward');
  expect(pagesAsked('getPointHistoryV2').slice(0, 3)).toEqual([1, 2, 2]);

  await page.getByRole('radio', { name: 'Earned' }).click();
  await rows(page).filter({ hasText: 'Order #1000126' }).getByRole('link', { name: 'View order' }).click();
  await expect(page.getByTestId('route_OrderDetails').getByText('1000126').first()).toBeVisible();
});

test('"Back" leads from an order to the points history that opened it, and then to the tabs', async ({
  page,
}) => {
  const stepBack = () => page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();
  await page.getByTestId('tab_shopping').click();
  await page.getByText('2,480').filter({ visible: true }).first().click();
  await page.getByRole('tab', { name: 'History' }).click();
  await page.getByRole('link', { name: 'View order' }).first().click();
  await expect(page.getByTestId('order_details')).toBeVisible();
  await stepBack();
  await expect(page.getByRole('link', { name: 'View order' }).first()).toBeVisible();
  await stepBack();
  await expect(page.getByTestId('tab_shopping')).toBeVisible();
});

test("a tax certificate can be downloaded, and its URL does not receive the customer's token", async ({
  page,
}) => {
  await openDashboard(page, '?showHistory=true');
  await page.getByRole('radio', { name: 'Used' }).click();
  await expect(rows(page).filter({ hasText: '+ ' })).toHaveCount(0);

  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: 'Download' }).first().click(),
  ]);
  await expect(page.getByText('File downloaded')).toBeVisible();
  expect(download.suggestedFilename()).toMatch(/^WHT-\d{4}-\d\d\.pdf$/);
  expect(readFileSync(await download.path(), 'utf8')).toMatch(/^%PDF/);
  expect(backend.received('/tax-documents/').map(({ headers }) => headers.authorization)).toEqual([
    undefined,
  ]);
});

test('with the paged points history switched off, twelve months are loaded once and serve every filter', async ({
  page,
}) => {
  changeRemoteValues({ get_ledger_points_listv2: false });
  await openDashboard(page, '?showHistory=true');
  await expect(page.getByTestId('ledger_list').getByText('Order #1000126')).toBeVisible();
  await page.getByRole('radio', { name: 'Used' }).click();
  await expect(page.getByText('Voucher #9900412873')).toBeVisible();
  expect(backend.received('getPointHistory')).toHaveLength(12);
});
