import { standingOf } from '@backend/services/loyalty/enrolment';
import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { invitation, seeInvitation } from './support/contentPages';
import { backend, expect, test } from './support/journey';
import { openDashboard, rejoinButton, sendDigits, signUpSheet } from './support/points';
import { haveLocation, signIn } from './support/steps';

const OSTELO = 'OSTELO_CLUB_MONTHLY_2024';

const termsBox = (page: Page) => signUpSheet(page).getByRole('checkbox');
const campaignsCome = (page: Page) =>
  page.waitForResponse((response) => Boolean(response.request().postData()?.includes('GetUserCampaigns')));
const joined = () => standingOf(KITCHEN_CARD).joined;

test.beforeEach(async ({ page }) => {
  changeRemoteValues({ campaigns_signup_show_only_on_loyalty: false });
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
});

test('a member reads the policy and joins the Ostelo Club from the home page', async ({ page }) => {
  await seeInvitation(page, 'Ostelo');
  await invitation(page, 'Ostelo').getByRole('button', { name: 'Rejoin program' }).click();
  await rejoinButton(page).click();

  await expect(page.getByText('Tovak Member: 00 1001001 00 116')).toBeVisible();
  const field = signUpSheet(page).getByTestId('input_container');
  await field.pressSequentially('1e3.456');
  await expect(field).toHaveValue('1345');
  await page.getByRole('button', { name: 'Verify and continue' }).click();
  await expect(page.getByText('The information doesn’t match. Please try again.')).toBeVisible();
  await sendDigits(page, '1234');

  await expect(termsBox(page)).toBeVisible();
  await expect(rejoinButton(page)).toBeDisabled();
  await termsBox(page).click();
  await page.getByRole('link', { name: 'Read the full privacy policy' }).click();
  await expect(signUpSheet(page)).toBeHidden();
  await page.getByTestId('webview_close_icon').click();
  await expect(termsBox(page)).toBeChecked();

  await signUpSheet(page).getByText('Read more').first().click();
  await page.getByTestId('screen_PrivacyItem').getByRole('button', { name: 'Confirm' }).click();
  await rejoinButton(page).click();

  await expect(page.getByText('Ostelo Club 2024 campaign successfully joined!')).toBeVisible();
  await expect(page.getByTestId(`campaign_${OSTELO}`)).toContainText('23,400฿/40,000฿');
  await expect(page.getByTestId(`offer_${OSTELO}`)).toHaveCount(0);
  await page.getByTestId('route_LoyaltyReview').getByRole('button', { name: 'Back' }).click();
  await expect(invitation(page, 'Pelvar')).toBeVisible();
  await expect(invitation(page, 'Ostelo')).toHaveCount(0);
});

test('after a restart, a closed Ostelo banner stays closed, but the banner that the service sends is shown again', async ({
  page,
}) => {
  for (const name of ['Ostelo', 'Pelvar']) {
    await seeInvitation(page, name);
    await invitation(page, name).getByRole('button', { name: 'Close' }).click();
  }
  await expect(page.getByTestId('campaign_sign_up_banner')).toHaveCount(0);

  const haveCome = campaignsCome(page);
  await page.reload();
  await haveCome;
  await expect(invitation(page, 'Pelvar')).toBeVisible();
  await expect(invitation(page, 'Ostelo')).toHaveCount(0);
});

test("if the consents can't be saved, the member is not signed up and can send them again", async ({
  page,
}) => {
  await openDashboard(page);
  await page.getByTestId('offer_PELVAR_MONTHLY_2025').getByRole('button').click();
  await expect(page.getByText('Minimum Monthly Sales')).toBeVisible();
  await rejoinButton(page).click();
  await sendDigits(page, '1234');
  await termsBox(page).click();

  const mend = backend.fault({ on: '/user/', reply: { data: { consentUpdate: null } } });
  await rejoinButton(page).click();
  await expect(page.getByText(/something went wrong/i)).toBeVisible();
  expect(joined()).not.toContain('PELVAR_MONTHLY_2025');

  mend();
  await rejoinButton(page).click();
  await expect(page.getByText('Pelvar campaign successfully joined!')).toBeVisible();
  await expect(page.getByText('Reach Silver to earn 500 points*')).toBeVisible();
  await expect(page.getByTestId('offer_PELVAR_MONTHLY_2025')).toHaveCount(0);
});

test("if the consents can't be loaded, the member can load them again and can't sign up before", async ({
  page,
}) => {
  const mend = backend.fault({ on: 'getConsent', status: 400 });
  await openDashboard(page);
  await page.getByTestId('offer_PELVAR_MONTHLY_2025').getByRole('button').click();
  await rejoinButton(page).click();
  await sendDigits(page, '1234');
  await termsBox(page).click();
  const retry = signUpSheet(page).getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await expect(rejoinButton(page)).toBeDisabled();

  mend();
  await retry.click();
  await expect(signUpSheet(page).getByRole('switch')).toHaveCount(3);
  await expect(rejoinButton(page)).toBeEnabled();
});

test('a member can sign up if the service has no consents to ask for', async ({ page }) => {
  backend.fault({ on: 'getConsent', reply: { data: { consent: { consentOptions: [] } } } });
  await openDashboard(page);
  await page.getByTestId('offer_PELVAR_MONTHLY_2025').getByRole('button').click();
  await rejoinButton(page).click();
  await sendDigits(page, '1234');
  await termsBox(page).click();
  await rejoinButton(page).click();
  await expect(page.getByText('Pelvar campaign successfully joined!')).toBeVisible();
});

test('a closed sign-up ignores a late reply, and starts from the beginning when it is opened again', async ({
  page,
}) => {
  await openDashboard(page, `?showSignUpModal=${OSTELO}`);
  await rejoinButton(page).click();
  let answer = () => {};
  const until = new Promise<void>((resolve) => {
    answer = resolve;
  });
  backend.fault({ on: 'verifyCertificateID', until });
  await sendDigits(page, '1234');
  await page.getByTestId('campaign_sign_up_close').click();
  await expect(signUpSheet(page)).toHaveCount(0);
  const answered = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('verifyCertificateID')),
  );
  answer();
  await answered;

  await page.getByTestId(`offer_${OSTELO}`).getByRole('button').click();
  await expect(page.getByText('Rusmel becomes Ostelo Club')).toBeVisible();
  await page.getByTestId('campaign_sign_up_close').click();
  await page.getByRole('tab', { name: 'History' }).click();
  await page.getByRole('tab', { name: 'Overview' }).click();
  await expect(page.getByTestId(`offer_${OSTELO}`)).toBeVisible();
  await expect(signUpSheet(page)).toHaveCount(0);
});
