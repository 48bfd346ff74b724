import { customers } from '@backend/data/customers';
import { answerConsents } from '@backend/services/consent';
import { LICENCE, paperOf, papersOf, review } from '@backend/services/members/papers';
import { issueCard } from '@backend/services/membership';
import type { Page } from '@playwright/test';
import { backend, expect, test } from './support/journey';
import { browse, documentRow, pdfFile, upload } from './support/membership';
import { haveLocation, signIn } from './support/steps';

const [malee, , anan] = customers;
const nextYear = new Date().getFullYear() + 1;

async function openDocuments(page: Page, customer: (typeof customers)[number] = malee) {
  await haveLocation(page);
  await page.goto('/');
  await signIn(page, customer);
  await page.getByText('Business Document').click();
}

const submit = (page: Page) => page.getByRole('button', { name: 'Submit' });

test('a member uploads, views and deletes a PDF; a file of 6 MB is rejected', async ({ page }) => {
  await openDocuments(page);
  await expect(documentRow(page, LICENCE).getByTestId('document_status')).toHaveText('Verified');
  await expect(documentRow(page, LICENCE).getByTestId('remove_file_button')).toHaveCount(0);

  const row = documentRow(page, 'PORPOR_20');
  await upload(page, 'PORPOR_20', pdfFile('large.pdf', 6 * 1024 * 1024));
  await expect(row).toContainText('bigger than our requirement');
  expect(backend.received('/file/api/v1/upload')).toHaveLength(0);

  await row.getByTestId('reupload_button').click();
  await browse(page, pdfFile('tax.2026.pdf'));
  await row.getByText('tax.2026.pdf').click();
  await expect(page.getByTestId('pdf_page')).toBeVisible();
  await page.getByTestId('close_example_button').click();
  expect(paperOf(malee, 'PORPOR_20')?.file.content).toEqual(new Uint8Array(pdfFile('').buffer));

  await row.getByTestId('remove_file_button').click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(row.getByTestId('upload_button')).toBeVisible();
  expect(paperOf(malee, 'PORPOR_20')).toBeUndefined();
});

test('a member applies to buy alcohol; the documents are locked during the review, and "More" shows their status', async ({
  page,
}) => {
  answerConsents(anan);
  issueCard(anan).isDefault = true;
  await openDocuments(page, anan);
  await page.getByRole('switch').click();
  await page.getByRole('button', { name: 'Got it' }).click();

  // The first upload is slow, so that both uploads run at the same time.
  backend.fault({ on: '/file/api/v1/upload', delayMs: 1500, times: 1 });
  await upload(page, LICENCE, pdfFile('licence.pdf'));
  await upload(page, 'ID_DOCUMENT', pdfFile('id.pdf'));
  await page.getByLabel('License Number').fill('12-345');
  const date = page.getByLabel('Expiration Date');
  await date.fill(`0802${nextYear + 543}`);
  await expect(page.getByText('The year must be in AD only.')).toBeVisible();
  await expect(submit(page)).toBeDisabled();
  await date.fill(`0802${nextYear}`);
  await expect(date).toHaveValue(`08/02/${nextYear}`);
  await expect(submit(page)).not.toHaveAttribute('aria-busy', 'true');
  await submit(page).click();

  await expect(page.getByText("We're reviewing your document")).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();
  await expect(page.getByText('Your document is under review')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Company' })).toBeDisabled();
  expect(papersOf(anan).map(({ status }) => status)).toEqual(['UNDER_REVIEW', 'UNDER_REVIEW']);
  expect(paperOf(anan, LICENCE)).toMatchObject({
    licenseNumber: '12345',
    expiryDate: `${nextYear}-02-08T00:00:00.000Z`,
  });

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByTestId('screen_MoreList').getByTestId('document_status')).toHaveText('Under Review');
});

test("a rejected licence shows the reviewer's comment, and can be submitted again with another number", async ({
  page,
}) => {
  review(malee, LICENCE, 'REJECTED', 'The number does not match the scan.');
  await openDocuments(page);
  await expect(documentRow(page, LICENCE)).toContainText('The number does not match the scan.');
  await expect(submit(page)).toBeDisabled();

  await page.getByLabel('License Number').fill('99');
  await expect(submit(page)).not.toHaveAttribute('aria-busy', 'true');
  await submit(page).click();
  await expect(documentRow(page, LICENCE).getByTestId('document_status')).toHaveText('Under Review');
  expect(paperOf(malee, LICENCE)?.licenseNumber).toBe('99');
});

test('switching from "Individual" to "Company" asks first, and then deletes the documents', async ({
  page,
}) => {
  await openDocuments(page);
  await page.getByRole('radio', { name: 'Company' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Switch business operator type?')).toBeHidden();
  expect(papersOf(malee)).toHaveLength(2);

  await page.getByRole('radio', { name: 'Company' }).click();
  await page.getByRole('button', { name: 'Switch', exact: true }).click();
  await expect(documentRow(page, 'COMPANY_AFFI').getByTestId('upload_button')).toBeVisible();
  await expect(documentRow(page, LICENCE).getByTestId('upload_button')).toBeVisible();
  await expect(page.getByLabel('License Number')).toHaveValue('');
  await expect.poll(() => papersOf(malee)).toEqual([]);
});
