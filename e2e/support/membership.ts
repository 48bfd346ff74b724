import { pdf } from '@backend/pictures/pdf';
import { expect, type Page } from '@playwright/test';

export const pdfFile = (name: string, bytes = 0) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from(pdf(['A sample document']).padEnd(bytes)),
});

export const documentRow = (page: Page, kind: string) => page.getByTestId(`document_${kind}`);

/** Chooses a file in the open dialog that asks for the file's source. */
export async function browse(page: Page, file: ReturnType<typeof pdfFile>) {
  const chooser = page.waitForEvent('filechooser');
  // Waits until the previous dialog has faded out.
  await expect(page.getByTestId('select_file_button')).toHaveCount(1);
  await page.getByTestId('select_file_button').click();
  await (await chooser).setFiles(file);
}

export async function upload(page: Page, kind: string, file = pdfFile('scan.pdf')) {
  await documentRow(page, kind).getByTestId('upload_button').click();
  await browse(page, file);
}
