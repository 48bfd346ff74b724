import { customers } from '@backend/data/customers';
import { answerConsents } from '@backend/services/consent';
import { issueCard } from '@backend/services/membership';
import { expect, test } from './support/journey';
import { chooseFirstCard, openIntroduction } from './support/points';
import { haveLocation, signIn, webPage } from './support/steps';

const [, somchai, anan] = customers;

test.beforeEach(async ({ page }) => {
  for (const customer of [somchai, anan]) answerConsents(customer);
  await haveLocation(page);
  await page.goto('/');
});

test('a customer without a linked card reads about the loyalty programme and creates a card', async ({
  page,
}) => {
  issueCard(somchai).isLinked = false;
  await signIn(page, somchai);
  await openIntroduction(page);
  await page.getByRole('button', { name: 'Generate Membership Card' }).click();
  await webPage(page).getByRole('button', { name: 'Create member ID' }).click();
  await expect(page.getByTestId('route_LoyaltyIntro')).toHaveCount(0);
});

test('a new member is told once about the welcome points, and finds them in the points history', async ({
  page,
}) => {
  await signIn(page, anan);
  await chooseFirstCard(page);
  await page.getByRole('button', { name: 'Go to Qor points dashboard' }).click();
  await expect(page.getByTestId('points_balance')).toHaveText('100 = 100 ฿');
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(page.getByTestId('ledger_row')).toHaveText([/^Reward.*\+ 100/]);

  await page.getByTestId('route_LoyaltyReview').getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('screen_homepage')).toBeVisible();
  await expect(page.getByText('Welcome Reward')).toHaveCount(0);
});
