import { customers } from '@backend/data/customers';
import { CATERING_CARD, KITCHEN_CARD } from '@backend/services/loyalty/history';
import { balanceOf } from '@backend/services/loyalty/ledger';
import { linkCard } from '@backend/services/membership';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { backend, expect, test } from './support/journey';
import { openDashboard } from './support/points';
import { openMyRewards, scrollToRow, sendCode, sheet } from './support/rewards';
import { chooseAccount, haveLocation, LATER, signIn, webPage } from './support/steps';

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
const dismissSheet = (page: Page) =>
  page.getByTestId('bottom_sheet_backdrop').click({ position: { x: 20, y: 20 } });
const pagesAsked = (operation: string) => backend.received(operation).map(({ variables }) => variables?.page);

async function asMember(page: Page) {
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
  await openDashboard(page);
}

test('a code entered on the points dashboard adds a reward to "My Rewards", and "Back" returns to the dashboard', async ({
  page,
}) => {
  await asMember(page);
  await sendCode(page, 'TAKEN');
  const reason = page.getByTestId('reward_code_form').getByText('Another member has used this code.');
  await expect(reason).toBeVisible();
  await page.getByTestId('input_container').fill('W');
  await expect(reason).toBeHidden();

  await sendCode(page, 'WELCOME100');
  await expect(sheet(page).getByText('Rewards activated!')).toBeVisible();
  await expect(page.getByTestId('points_balance')).toContainText('2,580');
  await press(page, 'View rewards');
  const cards = page.getByTestId('reward_card').filter({ visible: true });
  await expect(cards).toHaveCount(3);
  await page.getByRole('radio', { name: 'Expired' }).click();
  await expect(cards).toHaveText([/^Café starter kit/]);
  await page.getByRole('radio', { name: 'Active' }).click();
  await cards.filter({ hasText: 'Welcome pack' }).click();
  await expect(webPage(page).getByText('100 points and member deals')).toBeVisible();
  await press(page, 'Back');
  await expect(cards).toHaveCount(2);
  await press(page, 'Back');
  await expect(page.getByTestId('points_balance')).toBeVisible();
});

test('with the newer flags off, a code shows "Congratulations!" and opens the page of its reward', async ({
  page,
}) => {
  changeRemoteValues({
    reward_center_reward_activate_v2: false,
    reward_center_dashboard_entry_enabled: false,
  });
  await asMember(page);
  await sendCode(page, 'BONUS50');
  await expect(sheet(page).getByText('Congratulations!')).toBeVisible();
  await press(page, 'View rewards');
  await expect(webPage(page).getByText('Spend 500 ฿, get 50 points')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByTestId('reward_code_form')).toBeVisible();
  await expect(sheet(page)).toBeHidden();
});

test('the reward center accepts a code in a sheet, and then lists its reward', async ({ page }) => {
  await asMember(page);
  await press(page, 'Go to rewards center');
  await openMyRewards(page);
  await press(page, 'Activate rewards');
  await sendCode(page, 'BONUS50');
  await press(page, 'Got it');
  await expect(page.getByTestId('reward_card').filter({ hasText: 'Basket bonus' })).toBeVisible();
  await expectEvent('clickBtnLoyaltyActivateReward', {
    sourceEvent: 'LoyaltyRewardCenter',
    status: 'success',
  });

  await press(page, 'Activate rewards');
  await sendCode(page, 'BONUS50');
  await expect(sheet(page).getByText('You have already activated this reward.')).toBeVisible();
});

test('a double tap buys only one voucher, and the member can enlarge and save it', async ({ page }) => {
  await asMember(page);
  await press(page, 'Go to rewards center');
  await page.getByTestId('deal_cafe').click();
  await expect(page.getByTestId('voucher_slot_empty')).toHaveCount(1);
  await press(page, 'Use Points');
  await page.getByTestId('spend_points_confirm').dblclick();
  await expect(page.getByTestId('my_points')).toHaveText('2,280');
  await expect(page.getByTestId('voucher_slot_unused')).toHaveCount(1);
  await expect(page.getByTestId('use_points')).toBeDisabled();
  expect(backend.received('createVoucher')).toHaveLength(1);

  await page.getByTestId('voucher_enlarge').click();
  await expect(page.getByTestId('scannable_voucher').getByRole('img', { name: '9900520003' })).toBeVisible();
  await page.getByTestId('digital_card_back_icon').click();
  await page.getByTestId('voucher_save').click();
  await expect(page.getByText('Image saved into camera roll')).toBeVisible();

  await press(page, 'Back');
  await expect(page.getByTestId('deal_cafe')).toContainText('1/1 voucher claimed');
  await scrollToRow(page, 'deal_curry');
  await expect(page.getByTestId('deal_curry')).toContainText('Campaign ended');
  expect(pagesAsked('fetchCampaignsClassifications')).not.toContain(3);
});

test('a guest signs in to join a lucky draw; the points, the ticket and the points history are updated', async ({
  page,
}) => {
  await haveLocation(page);
  await page.goto('/lucky-draw');
  await page.getByTestId('draw_oven').click();
  await press(page, 'Login to join lucky draw');
  await chooseAccount(page);
  await press(page, 'Use 50 points to join lucky draw');
  backend.fault({ on: 'participateInLuckyDraw', delayMs: 300 });
  await page.getByTestId('spend_points_confirm').dblclick();
  await expect(sheet(page).getByText('You redeemed Convection oven Lucky Draw Ticket')).toBeVisible();
  await expect(page.getByTestId('my_points')).toHaveText('2,430');
  await expect(page.getByTestId('tickets_available')).toHaveText('1,839');
  expect(balanceOf(KITCHEN_CARD)).toBe(2430);

  await press(page, 'Back to all campaigns');
  await expect(page.getByTestId('winner_row')).toHaveCount(2);
  await page.getByRole('tab', { name: 'My Tickets' }).click();
  await page.getByTestId('tickets_oven').click();
  await expect(page.getByTestId('ticket_row')).toHaveText([/^20481134000101/]);
  await dismissSheet(page);
  await page.getByRole('radio', { name: 'Expired within 30 days' }).click();
  await expect(page.getByTestId('tickets_casserole')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByTestId('tab_more')).toBeVisible();

  await openDashboard(page, '?showHistory=true');
  await expect(page.getByTestId('ledger_row').first()).toContainText(/-\s?50/);
});

test('the lucky draws load more on scrolling while their tabs stay visible, and a refused ticket costs no points', async ({
  page,
}) => {
  await asMember(page);
  await page.goto('/lucky-draw');
  await expect(page.getByTestId('draw_chiller')).toContainText('Fully Redeemed');
  expect(pagesAsked('FetchLuckyDraws')).not.toContain(2);
  await scrollToRow(page, 'draw_chairs');
  await expect(page.getByRole('tab', { name: 'My Tickets' })).toBeInViewport();

  await page.getByTestId('draw_coffee').click();
  const join = async () => {
    await page.getByTestId('lucky_draw_cta').click();
    await page.getByTestId('spend_points_confirm').click();
  };
  await join();
  await page.getByTestId('lucky_draw_joined').waitFor();
  await dismissSheet(page);
  await join();
  await expect(page.getByText('You hold all the tickets that a member can.')).toBeVisible();
  await expect(sheet(page)).toBeHidden();
  await expect(page.getByTestId('my_points')).toHaveText('2,450');
});

test.describe('if a colleague switches to another member card, points are taken only from the card that the customer sees', () => {
  const KITCHEN = '00-1001001-00-116';
  const CATERING = '00-1001001-00-224';
  const chooseCatering = () => linkCard(customers[0], CATERING_CARD);
  const confirm = (page: Page) => page.getByTestId('spend_points_confirm').click();
  const balances = () => [KITCHEN_CARD, CATERING_CARD].map(balanceOf);
  const isAskedOf = (page: Page, card: string) => expect(sheet(page)).toContainText(`Member: ${card}`);
  const ask = (page: Page) => press(page, 'Use 50 points to join lucky draw');

  async function openDraw(page: Page) {
    await page.evaluate(`receiveLink('/lucky-draw')`);
    await page.getByTestId('draw_oven').click();
    await ask(page);
  }

  test.beforeEach(async ({ page }) => {
    await page.clock.install();
    await haveLocation(page);
    await page.goto('/');
    await signIn(page);
    await expect(page.getByTestId('membership_card')).toContainText(KITCHEN);
  });

  for (const [when, pass] of Object.entries(LATER))
    test(when, async ({ page }) => {
      await pass(page, chooseCatering);
      await expect(page.getByTestId('membership_card')).toContainText(CATERING);
      await openDraw(page);
      await isAskedOf(page, CATERING);
      await confirm(page);
      await expect.poll(balances).toEqual([2480, 85]);
    });

  test('while the customer confirms', async ({ page }) => {
    await openDraw(page);
    await isAskedOf(page, KITCHEN);
    chooseCatering();
    await confirm(page);
    await expect(page.getByText('Oops, something went wrong')).toBeVisible();
    await expect(page.getByTestId('my_points')).toHaveText('135');
    expect(balances()).toEqual([2480, 135]);
    await ask(page);
    await isAskedOf(page, CATERING);
  });
});
