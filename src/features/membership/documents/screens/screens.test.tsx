import { customers } from '@backend/data/customers';
import { addPaper, LICENCE, paperOf, review } from '@backend/services/members/papers';
import { cardsOf } from '@backend/services/membership';
import { backend } from '@test/backend';
import { openRoutes, sampleOrderParams, startNavigation, step } from '@test/navigation';
import { cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { APP_ENABLE_ALCOHOL, SAVE_MODAL_ENABLED } from '@/configuration/flags/flagKeys';
import { goBack, navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { dialog } from '@/platform/dialog';
import { files } from '@/platform/files/index.fake';
import { pickers } from '@/platform/pickers/index.fake';
import { NO_CAMERA } from '@/platform/pickers/types';
import { createTMIDAccountInputAction } from '../../actions';
import { TMIDDocumentType } from '../../types';

const [malee] = customers;
const row = (kind: string) => within(screen.getByTestId(`document_${kind}`));
const press = (element: Parameters<typeof fireEvent.press>[0]) => step(() => fireEvent.press(element));
const idle = (id: string) => waitFor(() => expect(screen.getByTestId(id)).not.toBeBusy());

async function openDocuments() {
  const remote = { [APP_ENABLE_ALCOHOL]: true, [SAVE_MODAL_ENABLED]: true };
  const app = await startNavigation({ signedIn: true, remote });
  await step(() => navigate(Routes.MyDocumentsV2, { documentsLenght: 2 }));
  await screen.findByTestId(`document_${LICENCE}`);
  await idle('save_button');
  return app;
}

async function choosePdf(kind: string, size: number) {
  pickers.pickPdf.mockResolvedValueOnce({
    file: { name: 'scan.pdf', uri: 'scan', type: 'application/pdf', size },
  });
  await press(row(kind).getByTestId('upload_button'));
  await press(await screen.findByTestId('select_file_button'));
  // Waits for the picker, which opens after the dialog has closed.
  await waitFor(() => expect(pickers.pickPdf).toHaveBeenCalledTimes(1));
  pickers.pickPdf.mockClear();
}

test('without access to the camera, a message points to the settings, and the document shows no error', async () => {
  await startNavigation({ signedIn: true });
  await step(() => navigate(Routes.BusinessUpload));
  await screen.findByTestId('document_BUSINESS_LICENSE');
  pickers.takePhoto.mockResolvedValueOnce({ error: { code: NO_CAMERA, message: NO_CAMERA } });
  await press(row('BUSINESS_LICENSE').getByTestId('upload_button'));
  await press(await screen.findByTestId('take_photo_button'));
  await waitFor(() => expect(dialog.alert).toHaveBeenCalled());
  expect(jest.mocked(dialog.alert).mock.lastCall?.[1]).toBe('No access to the camera');
  expect(screen.queryByTestId('upload_error_message')).toBeNull();
});

test('after a failed download, the screen can be used and the preview downloads the file again; closing the screen removes the file', async () => {
  const mend = backend.fault({ on: '/file/', status: 500 });
  await openDocuments();
  await waitFor(() => expect(screen.getByText('Company')).toBeEnabled());

  mend();
  await press(row(LICENCE).getByText('alcohol-licence.pdf'));
  await screen.findByTestId('pdf_page');

  files.removePrivateFiles.mockClear();
  await step(goBack);
  await waitFor(() => expect(files.removePrivateFiles).toHaveBeenCalled());
});

test('a Thai file name that the service stores URI-encoded is readable', async () => {
  addPaper(malee, 'PORPOR_20', `${encodeURIComponent('ภาษี')}.pdf`, { type: '', content: '' });
  await openDocuments();
  expect(row('PORPOR_20').getByText('ภาษี.pdf')).toBeOnTheScreen();
});

test('a corrected licence with an invalid date is not sent', async () => {
  review(malee, LICENCE, 'REJECTED');
  await openDocuments();
  const date = await screen.findByDisplayValue(/^\d\d\/\d\d\/\d{4}$/);
  await step(() => fireEvent.changeText(date, `3102${new Date().getFullYear() + 1}`));
  await idle('save_button');
  await press(screen.getByTestId('save_button'));
  expect(screen.getByText('Invalid date')).toBeOnTheScreen();
  expect(backend.received('updateUserDocumentV2')).toHaveLength(0);
});

test('while the documents are unknown, a change of the customer type shows a warning first', async () => {
  backend.fault({ on: 'getUserDocuments', reply: { data: null } });
  await openDocuments();
  await press(screen.getByText('Company'));
  expect(screen.getByText('Switch business operator type?')).toBeOnTheScreen();
  expect(backend.received('updateUserDocumentV2')).toHaveLength(0);
});

test('the alcohol switch changes back if the service refuses the choice', async () => {
  await openDocuments();
  backend.fault({ on: 'updateUserDocumentV2', status: 400 });
  await press(screen.getByRole('switch'));
  await press(screen.getByText('Delete'));
  await waitFor(() => expect(backend.received('updateUserDocumentV2')).toHaveLength(1));
  await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  expect(row(LICENCE).getByText('alcohol-licence.pdf')).toBeOnTheScreen();
});

const typeNumber = (text: string) =>
  step(() => fireEvent.changeText(screen.getByLabelText(/^License Number/), text));

test('a typed licence number is restored after a visit to other screens', async () => {
  review(malee, LICENCE, 'REJECTED');
  await openDocuments();
  await typeNumber('77');
  await step(() => navigate(Routes.OrderDetails, sampleOrderParams));
  await step(() => navigate(Routes.HomePage));
  await step(() => navigate(Routes.MyDocumentsV2, { documentsLenght: 2 }));
  await screen.findByTestId(`document_${LICENCE}`);
  await idle('save_button');
  expect(screen.getByLabelText(/^License Number/)).toHaveDisplayValue('77');
});

test('a photo is uploaded after a restart if the system ended the app while the camera was open', async () => {
  const app = await openDocuments();
  pickers.takePhoto.mockReturnValueOnce(new Promise(() => {}));
  await press(row('PORPOR_20').getByTestId('upload_button'));
  await press(await screen.findByTestId('take_photo_button'));
  await waitFor(() => expect(pickers.takePhoto).toHaveBeenCalled());
  await app.quit();
  cleanup();

  pickers.takeLostPhoto.mockResolvedValueOnce({
    file: { name: 'tax.jpg', uri: 'file:///cache/ImagePicker/tax.jpg', type: 'image/jpeg' },
  });
  await openDocuments();
  expect(await row('PORPOR_20').findByText('tax.jpg')).toBeOnTheScreen();
  await waitFor(() => expect(paperOf(malee, 'PORPOR_20')).toBeDefined());
});

test('“Back” asks before it discards typed licence details, but not after they are saved', async () => {
  review(malee, LICENCE, 'REJECTED');
  await openDocuments();
  await typeNumber('77');
  await press(screen.getByRole('button', { name: 'Back' }));
  await press(screen.getByText('Stay'));
  expect(screen.getByLabelText(/^License Number/)).toHaveDisplayValue('77');

  await idle('save_button');
  const stopFault = backend.fault({ on: 'getUserDocuments', status: 400 });
  await press(screen.getByTestId('save_button'));
  await press(await screen.findByText('Got it'));
  await press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.queryByTestId(`document_${LICENCE}`)).toBeNull();
  stopFault();
});

describe('typed text stays if the service answers late', () => {
  test('after the licence was removed', async () => {
    review(malee, LICENCE, 'REJECTED');
    await openDocuments();
    backend.fault({ on: 'removeFiles', delayMs: 300 });
    await press(row(LICENCE).getByTestId('remove_file_button'));
    await press(screen.getByText('Delete'));
    await typeNumber('77');
    await row(LICENCE).findByTestId('upload_button');
    await idle('save_button');
    expect(screen.getByLabelText(/^License Number/)).toHaveDisplayValue('77');
    expect(screen.getByLabelText(/^Expiration Date/)).toHaveDisplayValue('');
  });

  test('after the alcohol switch was changed', async () => {
    await openDocuments();
    await press(screen.getByRole('switch'));
    await press(screen.getByText('Delete'));
    await waitFor(() => expect(backend.received('updateUserDocumentV2')).toHaveLength(1));
    await idle('save_button');
    backend.fault({ on: 'updateUserDocumentV2', delayMs: 300 });
    await press(screen.getByRole('switch'));
    await press(await screen.findByText('Got it'));
    await typeNumber('77');
    await idle('save_button');
    expect(screen.getByLabelText(/^License Number/)).toHaveDisplayValue('77');
  });
});

test('the second step sends the identity and the uploaded documents, and then opens the More screen', async () => {
  const app = await startNavigation({ signedIn: true });
  const identity = { documentType: TMIDDocumentType.passport, documentNumber: 'ZZ998877', name: 'Malee' };
  await step(() => app.dispatch(createTMIDAccountInputAction({ ...identity, timeToComplete: 1, step: 1 })));
  await step(() => navigate(Routes.BusinessUpload));
  await screen.findByTestId('document_PORPOR_20');

  await choosePdf('BUSINESS_LICENSE', 5_242_881);
  await waitFor(() => expect(screen.getByTestId('generate_tmid_button')).toBeDisabled());
  await press(screen.getByTestId('reupload_button'));
  await press(await screen.findByTestId('cancel_modal_upload_button'));

  await choosePdf('PORPOR_20', 5_242_880);
  await row('PORPOR_20').findByText('scan.pdf');
  await idle('generate_tmid_button');
  await press(screen.getByTestId('generate_tmid_button'));
  await waitFor(() => expect(openRoutes()).toBe('Main > More > MoreList'));
  expect(backend.received('generateMembershipCardV2')[1]?.variables).toEqual({
    generateMembershipCardInput: {
      ...identity,
      businessDocument: [{ key: paperOf(malee, 'PORPOR_20')?.key, type: 'PORPOR_20' }],
    },
  });
  expect(cardsOf(malee)).toHaveLength(3);
});
