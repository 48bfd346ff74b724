import { customers } from '@backend/data/customers';
import { eventsReceived, messagesReceived } from '@backend/services/analytics';
import { TAKEN_DOCUMENTS } from '@backend/services/members/memberIds';
import { LICENCE, papersOf, review } from '@backend/services/members/papers';
import { cardsOf } from '@backend/services/membership';
import { forgetCustomerType } from '@backend/services/user';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { runSaga } from 'redux-saga';
import { APP_ENABLE_ALCOHOL, SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE } from '@/configuration/flags/flagKeys';
import { outcomeOf, resultOf, succeeds } from '@/core/outcomes';
import { setDraftAction } from '@/features/account/actions';
import { logoutAction } from '@/features/auth/actions';
import { translator } from '@/localisation/translator';
import { crashReports } from '@/platform/crashReports';
import { files } from '@/platform/files/index.fake';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { trackEventAction } from '@/tracking/actions';
import * as actions from '../actions';
import { AWAITED_PHOTO, selectDefaultCardWithPoints, selectUserAlcoholExpiryDate } from '../selectors';
import {
  type DocumentRecordUpdate,
  GenderType,
  type MemberIdInput,
  TMIDDocumentType,
  UploadingFile,
} from '../types';
import { removeUnusedFilesSaga } from './fileSagas';

const [malee, somchai] = customers;
const { PORPOR_20, ID_DOCUMENT } = UploadingFile;

async function start(customer: (typeof customers)[number] = malee) {
  const app = await startStore();
  const { idToken } = await signIn(app, customer);
  const shown = flashMessages();
  const lastMessage = (message: string) => waitFor(() => expect(shown.at(-1)?.message).toEqual(message));
  const upload = (type: UploadingFile, name: string, mime = 'application/pdf') => {
    const file = { name, uri: name, type: mime };
    return outcomeOf(actions.setUploadFileAction({ file, type }));
  };
  return { app, idToken, lastMessage, upload };
}

test('an upload cancels only an earlier upload of the same document type', async () => {
  const { app, idToken, upload } = await start();
  const uploads = [upload(PORPOR_20, 'a.pdf'), upload(ID_DOCUMENT, 'b.pdf'), upload(PORPOR_20, 'c.pdf')];
  const taken = (name: RegExp) => ({
    is: 'done',
    result: { answer: { status: true, data: { key: expect.stringMatching(name) } } },
  });
  expect(await Promise.all(uploads)).toEqual([{ is: 'dropped' }, taken(/b\.pdf$/), taken(/c\.pdf$/)]);
  expect(backend.received('/upload')[0]?.headers.authorization).toBe(idToken);
  expect(app.getState().tmidGeneraterAccountReducer.data.uploadingFile).toBeUndefined();
});

test('a refused upload returns the reason of the service, and a failed upload returns a general error', async () => {
  const { lastMessage, upload } = await start();
  const refused = await upload(PORPOR_20, 'a.gif', 'image/gif');
  expect(refused).toMatchObject({ result: { error: 'File type not supported' } });
  backend.fault({ on: '/upload', drop: true });
  const lost = await upload(PORPOR_20, 'a.pdf');
  expect(lost).toMatchObject({ result: { error: 'Something went wrong with server' } });
  await lastMessage(expect.stringContaining('service is not available'));
});

test('files that remain from the last run are removed at the start', async () => {
  files.removePrivateFiles.mockClear();
  await startStore();
  expect(files.removePrivateFiles).toHaveBeenCalledTimes(1);
});

test('files are removed neither at the start nor with the screen if a photo is still needed', async () => {
  const app = await startStore();
  const draft = { at: Date.now(), values: { document: 'document_PORPOR_20' } };
  app.dispatch(setDraftAction({ name: AWAITED_PHOTO, draft }));
  files.removePrivateFiles.mockClear();
  app.dispatch(actions.removeDownloadedFilesAction());
  await runSaga(app, removeUnusedFilesSaga).toPromise();
  expect(files.removePrivateFiles).not.toHaveBeenCalled();
});

test('a file of another customer can be neither downloaded nor removed', async () => {
  const { lastMessage } = await start(somchai);
  const key = papersOf(malee)[0]?.key ?? '';
  expect(await succeeds(actions.getFileAction({ key: encodeURIComponent(key) }))).toBe(false);

  const shown = flashMessages();
  expect(await succeeds(actions.deleteFileActionV2({ key, documentType: ID_DOCUMENT }))).toBe(false);
  expect(shown).toMatchObject([{ type: 'danger' }]);
  await lastMessage('Oops, something went wrong');
  expect(papersOf(malee)).toHaveLength(2);
});

test('downloaded files are removed at the logout', async () => {
  const { app } = await start();
  const key = encodeURIComponent(papersOf(malee)[0]?.key ?? '');
  expect(await resultOf(actions.getFileAction({ key }))).toMatch(/private\/[^/]+\.pdf$/);
  files.removePrivateFiles.mockClear();
  app.dispatch(logoutAction());
  await waitFor(() => expect(files.removePrivateFiles).toHaveBeenCalled());
});

test.each([
  [{ updateUserDocumentV2: null }, true],
  [{}, false],
])('an update with the reply %j counts as saved: %s', async (data, isDone) => {
  await start();
  backend.fault({ on: 'updateUserDocumentV2', reply: { data } });
  expect(await succeeds(actions.updateUserDocumentActionV2({ name: 'Malee' }))).toBe(isDone);
});

test.each<DocumentRecordUpdate[]>([
  [{ businessType: 'COMPANY' }],
  [{ alcoholOtpn: false }],
  [{ licenseNumber: 'AL-77', expiryDate: '2027-01-31' }],
  [{}],
])('the change %j counts as saved if only the reply is lost, and the card shows it', async (changes) => {
  setRemoteValues({ [APP_ENABLE_ALCOHOL]: true });
  const { app } = await start();
  const shown = flashMessages();
  backend.fault({ on: 'updateUserDocumentV2', loseReply: true });
  expect(await succeeds(actions.updateUserDocumentActionV2(changes))).toBe(true);
  expect(shown).toEqual([]);
  if (changes.businessType || changes.alcoholOtpn !== undefined)
    await waitFor(() => expect(selectDefaultCardWithPoints(app.getState())).toMatchObject(changes));
});

test.each(['REJECTED', 'VERIFIED'] as const)(
  'the app updates whether the customer may buy alcohol when the loaded licence is %s',
  async (status) => {
    setRemoteValues({ [APP_ENABLE_ALCOHOL]: true, [SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE]: true });
    const before = status === 'VERIFIED' ? 'REJECTED' : 'VERIFIED';
    review(malee, LICENCE, before);
    const { app } = await start();
    const mayBuy = () => Boolean(selectUserAlcoholExpiryDate(app.getState()));
    expect(await succeeds(actions.checkForExistingTovakIdAction())).toBe(true);
    expect(mayBuy()).toBe(before === 'VERIFIED');

    review(malee, LICENCE, status);
    expect(await succeeds(actions.getFileListAction())).toBe(true);
    await waitFor(() => expect(mayBuy()).toBe(status === 'VERIFIED'));
  },
);

test('a change of the alcohol choice keeps the customer type and the documents from another device', async () => {
  await start();
  const [card] = cardsOf(malee);
  Object.assign(card as object, { businessType: 'COMPANY' });
  const held = papersOf(malee).length;
  await succeeds(actions.updateUserDocumentActionV2({ businessType: 'INDIVIDUAL', alcoholOtpn: true }));
  expect(card?.businessType).toBe('COMPANY');
  expect(papersOf(malee)).toHaveLength(held);
});

test('an update that never reached the service counts as failed', async () => {
  await start();
  backend.fault({ on: 'updateUserDocumentV2', drop: true });
  expect(await succeeds(actions.updateUserDocumentActionV2({ businessType: 'COMPANY' }))).toBe(false);
});

describe('a member id', () => {
  const input = (changes: Partial<MemberIdInput>) =>
    actions.createTMIDAccountInputAction({
      documentType: TMIDDocumentType.passport,
      documentNumber: 'ZZ998877',
      name: 'Somchai',
      gender: GenderType.male,
      mobile: '0812345678',
      timeToComplete: 9,
      step: 2,
      ...changes,
    });

  test('is created in one step for an account without a customer type, and analytics gets no personal data', async () => {
    forgetCustomerType(somchai);
    const { app, lastMessage } = await start(somchai);
    app.dispatch(input({ businessDocument: [{ key: 'a', type: PORPOR_20 }] }));
    await lastMessage('Successfully generated membership card.');
    expect(backend.received('generateMembershipCard')[0]?.body).not.toContain('businessDocument');
    const events = JSON.stringify(app.seen(trackEventAction));
    expect(events).toContain(cardsOf(somchai)[0]?.cardNumber);
    expect(events).not.toMatch(/ZZ998877|Somchai|0812345678/);
  });

  test('counts as created if only the reply is lost', async () => {
    const { lastMessage } = await start(somchai);
    backend.fault({ on: 'generateMembershipCardV2', loseReply: true });
    expect(await succeeds(input({}))).toBe(true);
    await lastMessage(translator.t('TMIDGeneration.message.successfullyCreatedMembership'));
    expect(cardsOf(somchai)).toHaveLength(1);
  });

  test('is requested only once after a double tap', async () => {
    const { app, lastMessage } = await start(somchai);
    app.dispatch(input({}));
    app.dispatch(input({}));
    await lastMessage(translator.t('TMIDGeneration.message.successfullyCreatedMembership'));
    expect(backend.received('generateMembershipCardV2')).toHaveLength(1);
  });

  test.each([
    [{ step: 1, documentNumber: '1' }, 'Oops, something went wrong'],
    [{ documentNumber: TAKEN_DOCUMENTS.PASSPORT }, 'This passport already exists'],
  ] as const)('is refused for %j', async (changes, message) => {
    const { lastMessage } = await start(somchai);
    expect(await succeeds(input(changes))).toBe(false);
    await lastMessage(message);
    expect(cardsOf(somchai)).toEqual([]);
  });

  test('is refused without showing or reporting the personal data that was sent', async () => {
    const { app, lastMessage } = await start(somchai);
    const message = 'Variable "$input" got invalid value { documentNumber: "ZZ998877" }; Too short.';
    backend.fault({ on: 'generateMembershipCardV2', reply: { errors: [{ message }] } });
    app.dispatch(input({}));
    await lastMessage('Oops, something went wrong');
    await waitFor(() => expect(eventsReceived('createTMIDGenerateAccountSuccess')).toHaveLength(1));

    const { recordError, setAttributes } = jest.mocked(crashReports);
    const crashes = recordError.mock.calls.flatMap(([{ message: text, stack }]) => [text, stack]);
    const reports = JSON.stringify([messagesReceived('track'), crashes, setAttributes.mock.calls]);
    expect(reports).toContain('got invalid value [omitted]');
    expect(reports).not.toContain('ZZ998877');
  });
});
