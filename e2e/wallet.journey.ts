import { type Customer, customers } from '@backend/data/customers';
import { answerConsents } from '@backend/services/consent';
import { linkWallet, revokeWallet } from '@backend/services/wallet';
import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { backend, expect, test } from './support/journey';
import { chooseAccount, haveLocation, signIn, webPage } from './support/steps';
import { openPartner, register, walletButton } from './support/wallet';

const [malee, somchai, anan] = customers;

async function atHome(page: Page, customer: Customer = malee) {
  answerConsents(customer);
  await haveLocation(page);
  await page.goto('/');
  await signIn(page, customer);
  await page.getByTestId('tab_shopping').click();
}

test('a customer links the wallet at the second attempt, and pays with its barcode after a restart', async ({
  page,
}) => {
  await atHome(page);
  await page.getByRole('button', { name: 'Link now' }).click();
  await expect(page.getByTestId('phoneNumber')).toHaveValue('080 000 1001');
  await page.getByTestId('thaiId').focus();
  await page.getByTestId('thaiId').blur();
  await expect(page.getByText('This field is mandatory')).toBeHidden();
  await register(page, '');
  await expect(page.getByText('This field is mandatory')).toBeVisible();

  await register(page, '0000000000000');
  await page.getByRole('button', { name: /^Link \// }).click();
  await expect(page.getByText(/\[SDK0401\]/)).toBeVisible();
  await expect(page.getByTestId('thaiId')).toHaveValue('0 0000 00000 00 0');

  await register(page);
  await page.getByRole('button', { name: /^Link \// }).click();
  await expect(walletButton(page)).toHaveText('Pay now');
  expect(backend.received('getCustomerTmwToken').length).toBeLessThan(6);

  await page.reload();
  await page.getByRole('button', { name: 'Pay now' }).click();
  await expect(webPage(page).getByRole('img', { name: 'Payment barcode' })).toBeVisible();
});

test('a wallet that was linked on another phone is found, and can be linked again after the link was withdrawn', async ({
  page,
}) => {
  const link = linkWallet(malee);
  backend.fault({
    on: 'getCustomerTmwToken',
    times: 1,
    reply: { data: { getCustomerTmwToken: { ...link, accessTokenExpiryTime: '2020-01-01' } } },
  });
  await atHome(page);
  await expect(walletButton(page)).toHaveText('Pay now');
  revokeWallet(malee);
  await page.reload();
  await expect(walletButton(page)).toHaveText('Link now');
});

test("a visitor who opens the partner's page signs in first, and is then greeted as a member", async ({
  page,
}) => {
  await haveLocation(page);
  await page.goto('/');
  await openPartner(page);
  await chooseAccount(page);
  await expect(walletButton(page)).toHaveText('Link now');
  await openPartner(page);
  await expect(webPage(page).getByText('Welcome, Malee')).toContainText('00100100100116');
  await expectEvent('seeOviloWebpage', { sourceEvent: 'oviloPage' });
  await webPage(page).getByRole('button', { name: 'Back to the shop' }).click();
  await expect(page.getByTestId('webview_content')).toHaveCount(0);
});

test("a customer without a member card can apply for one on the way to the partner's page", async ({
  page,
}) => {
  await atHome(page, somchai);
  await openPartner(page);
  await page.getByRole('button', { name: /Apply for member card|สมัครบัตรสมาชิก/ }).click();
  await expect(page.locator('iframe:visible').last()).toHaveAttribute('src', /\/membership\?/);
});

test("a member whose card has no citizen id is told so on the way to the partner's page", async ({
  page,
}) => {
  await atHome(page, anan);
  await openPartner(page);
  await expect(page.getByText(/Thai citizen ID to your Tovak membership/)).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();
  await expect(page.getByText('Link your Tovak account with Ovilo')).toBeHidden();
});
