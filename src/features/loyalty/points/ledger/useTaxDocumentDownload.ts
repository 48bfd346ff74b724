import { useState } from 'react';
import { Platform } from 'react-native';
import { FILE, sendRequest } from '@/clients/sendRequest';
import { resultOf } from '@/core/outcomes';
import { useSavePdfToStorage } from '@/core/saveFiles';
import { showFailure, showSuccess } from '@/design/flashMessage/outcomeMessages';
import { trackError } from '@/tracking/trackError';
import { getTaxDocumentAction } from '../../actions';
import type { TaxDocument } from '../../types';

/** Downloads a file. Sends no access token, because the URL is signed and may belong to another company. */
async function downloadAsBase64(signedUrl: string) {
  const response = await sendRequest(signedUrl, FILE);
  if (!response.ok) throw new Error(`The address of the tax document answered ${response.status}`);
  const bytes = new Uint8Array(await response.arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

const MESSAGES = 'loyalty.ledger.withHoldingTaxMessages';

/** Saves the withholding-tax certificate of a ledger entry on the device. */
export function useTaxDocumentDownload() {
  const { savePdfToStorage } = useSavePdfToStorage();
  const [downloadingIds, setDownloadingIds] = useState<string[]>([]);

  const save = ({ signedUrl, documentId }: TaxDocument) =>
    downloadAsBase64(signedUrl)
      .then((content) => savePdfToStorage(content, `${documentId.split('.')[0]}.pdf`))
      .then(({ isSavedPdf }) => {
        if (isSavedPdf) showSuccess(`${MESSAGES}.downloadSuccessful`);
        // On iOS, `isSavedPdf` is also false if the customer has closed the share sheet, so no error is shown.
        else if (Platform.OS !== 'ios') showFailure(`${MESSAGES}.failed`);
      })
      .catch((failure) => {
        trackError(failure);
        showFailure(`${MESSAGES}.failed`);
      });

  async function downloadTaxDocument(ledgerId: string) {
    if (downloadingIds.includes(ledgerId)) return;
    setDownloadingIds((ids) => [...ids, ledgerId]);
    const document = await resultOf<TaxDocument>(getTaxDocumentAction({ ledgerId }));
    // If there is no document, the saga has already shown a message.
    if (document) await save(document);
    setDownloadingIds((ids) => ids.filter((id) => id !== ledgerId));
  }

  return { downloadTaxDocument, downloadingIds };
}
