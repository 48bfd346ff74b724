import { customers } from '@backend/data/customers';
import { bankAccountOf, refundPreferenceOf } from '@backend/services/refunds';
import type { Page } from '@playwright/test';
import { backend, expect, test } from './support/journey';
import { haveLocation, openMore, signIn } from './support/steps';

const [malee] = customers;
const account = {
  bankName: 'GOVERNMENT SAVINGS BANK',
  accountName: 'Malee Srisuk',
  accountNumber: '020012345678',
};

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const numberField = (page: Page) => page.getByLabel('Bank account number');

async function fillAccount(page: Page) {
  await page.getByTestId('bank-selector').click();
  await page.getByText(account.bankName).click();
  await page.getByLabel('Bank account name').fill(account.accountName);
  await numberField(page).fill(account.accountNumber);
}

test.beforeEach(async ({ page }) => {
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
});

test('a bank account for refunds can be saved and deleted, and is still there after a reload', async ({
  page,
}) => {
  await page.getByText('Refund options').click();
  await fillAccount(page);
  await expect(button(page, 'Save')).toBeDisabled();
  await page.getByRole('checkbox').click();

  backend.fault({ on: 'updateRefundPreference', status: 400, times: 1 });
  await button(page, 'Save').click();
  await expect.poll(() => backend.received('updateRefundPreference')).toHaveLength(1);
  await expect(numberField(page)).toHaveValue(account.accountNumber);
  await button(page, 'Save').click();
  await expect(page.getByText('Information has been updated')).toBeVisible();
  expect(refundPreferenceOf(malee)).toEqual({ ...account, refundPreference: 'BANK_TRANSFER' });

  await page.goto('/');
  await openMore(page);
  await page.getByText('Refund options').click();
  await expect(numberField(page)).toHaveValue(account.accountNumber);
  await page.getByRole('checkbox').click();
  await button(page, 'Save').click();
  await button(page, 'Delete').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Bank account deleted successfully')).toBeVisible();
  await expect(numberField(page)).toHaveValue('');
});

test('leaving the refund options with unsaved changes asks first', async ({ page }) => {
  await page.getByText('Refund options').click();
  await numberField(page).fill('123');
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await back.click();
  await button(page, 'Stay').click();
  await expect(page.getByText('Enter valid account number')).toBeVisible();
  await back.click();
  await button(page, 'Leave without saving').click();
  await expect(page.getByTestId('route_RefundOptions')).toHaveCount(0);
});

test('a bank account can be saved only with both consents, and the customer confirms its number', async ({
  page,
}) => {
  await page.goto('/?deep_link_value=bank-pair');
  await fillAccount(page);
  const tickBoth = async () => {
    await page.getByRole('checkbox').first().click();
    await expect(button(page, 'Save')).toBeDisabled();
    await page.getByRole('checkbox').last().click();
    await expect(button(page, 'Save')).toBeEnabled();
  };
  await tickBoth();
  await numberField(page).fill('020012345679');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await tickBoth();

  await button(page, 'Save').click();
  await expect(page.getByText('account number 020012345679 to your bank account')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Edit details')).toBeVisible();
  expect(bankAccountOf(malee)).toEqual({ ...account, accountNumber: '020012345679' });
});
