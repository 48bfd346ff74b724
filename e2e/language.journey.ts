import { customers } from '@backend/data/customers';
import { userDetails } from '@backend/services/user';
import { expectEvent } from './support/analytics';
import { expect, test } from './support/journey';
import { chooseByZipCode, haveLocation, openMore, signIn } from './support/steps';

test('the language changes on the spot and is remembered', async ({ page }) => {
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
  await page.getByText('Language / ภาษา').click();
  await page.getByRole('radio', { name: 'ไทย' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('ภาษา / Language')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expectEvent('LanguagePreferenceUpdate', { status: 'success', locale: 'TH' });
  expect(userDetails(customers[0]).locale).toBe('TH');

  await page.goto('/');
  await openMore(page);
  await expect(page.getByText('ภาษา / Language')).toBeVisible();
  await page.getByRole('button', { name: 'EN', exact: true }).click();
  await expect(page.getByText('Language / ภาษา')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
});

test.describe('on a device in French', () => {
  test.use({ locale: 'fr-FR' });

  test('the app asks for its language', async ({ page }) => {
    await haveLocation(page);
    await page.goto('/');
    await expect(page.getByText('You have changed device language')).toBeVisible();
    await page.getByRole('button', { name: 'ภาษาไทย' }).click();
    await expect(page.getByTestId('bottom_sheet')).toHaveCount(0);
    await openMore(page);
    await expect(page.getByText('ภาษา / Language')).toBeVisible();
  });

  test('a first run asks for the language, and only then for the area', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByText('You have changed device language')).toBeVisible();
    await expect(page.getByTestId('bottom_sheet')).toHaveCount(1);
    await page.getByRole('button', { name: 'ภาษาไทย' }).click();
    await chooseByZipCode(page, 10500, 'สีลม');
    await expect(page.getByTestId('floating_header').getByTestId('btn_select_zipcode')).toHaveText(
      '10500, สีลม',
    );
  });
});
