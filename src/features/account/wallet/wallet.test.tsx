import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { step } from '@test/navigation';
import { signIn } from '@test/session';
import { renderWithStore, startStore } from '@test/store';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { errorsOf } from '@/design/form/rules';
import { translator } from '@/localisation/translator';
import { createFragment } from '@/platform/walletView';
import { trackEventAction } from '@/tracking/actions';
import { getTmwTokenAction, setTmwTokenAction, updateTmwAuthCodeAction } from '../actions';
import { selectTmwData } from '../selectors';
import { TmnView } from './components/TmnView';
import { registrationSchema } from './schema';

const registered = { phoneNumber: '081 234 5678', thaiId: '1 2345 67890 12 3' };
const linked = { ...registered, accessToken: 'token', accessTokenExpiryTime: '2999-01-01T00:00:00Z' };

test.each([
  [{}, undefined],
  [{ phoneNumber: '' }, 'This field is mandatory'],
  [{ phoneNumber: '081 234 567' }, 'Enter a valid mobile number'],
  [{ phoneNumber: '+66 81 234 5678' }, 'Enter a valid mobile number'],
  [{ thaiId: '1 2345 67890 12' }, 'Invalid national ID'],
])('a registration with %j has the error %s', (changes, message) => {
  expect(Object.values(errorsOf(registrationSchema(translator.t), { ...registered, ...changes }))[0]).toBe(
    message,
  );
});

async function openView(record: object) {
  const app = await startStore();
  await signIn(app);
  app.dispatch(setTmwTokenAction(record));
  const onComplete = jest.fn();
  renderWithStore(<TmnView onComplete={onComplete} />, app);
  const shown = flashMessages();
  const report = (nativeEvent: object) =>
    step(() => fireEvent(screen.getByTestId('wallet_view'), 'change', { nativeEvent }));
  return { ...app, onComplete, shown, report };
}

test('when a wallet is linked, its view gets numbers without spaces, loads the token once, and starts again with the new token', async () => {
  const app = await openView(registered);
  expect(screen.getByTestId('wallet_view').props).toMatchObject({
    tovakId: '1234567890123',
    tmnMobileNumber: '0812345678',
    tmnAccessToken: '',
  });
  await waitFor(() => expect(selectTmwData(app.getState())?.getTokenError).toBeNull());
  expect(app.seen(getTmwTokenAction)).toHaveLength(1);

  jest.mocked(createFragment).mockClear();
  await step(() => app.dispatch(setTmwTokenAction(linked)));
  expect(createFragment).toHaveBeenCalledTimes(1);
});

test('a refused token closes the view, and a new token is loaded for the next attempt', async () => {
  const app = await openView({ ...registered, getTokenError: 'ERROR.INVALID_REFRESH_TOKEN' });
  expect(app.onComplete).toHaveBeenCalledWith();
  await waitFor(() => expect(selectTmwData(app.getState())?.getTokenError).toBeNull());
  expect(backend.received('getCustomerTmwToken')).toHaveLength(1);
});

test('a barcode page is preferred to a code, and only the first result counts', async () => {
  const app = await openView(linked);
  await app.report({ barcodeUrl: 'https://wallet.example/pay', authCode: 'code' });
  await app.report({ authCode: 'code' });
  expect(app.onComplete.mock.calls).toEqual([['https://wallet.example/pay']]);
  expect(app.seen(updateTmwAuthCodeAction)).toEqual([]);
});

test.each([
  ['SDK0404:old', [expect.stringMatching(/^After updating.* - \[SDK0404\]$/)]],
  ['E1:Payment failed:more', ['Payment failed - [E1]']],
  ['E1', []],
])('the error %s shows %j', async (onError, messages) => {
  const app = await openView(linked);
  await app.report({ onError });
  expect(app.shown.map(({ message }) => message)).toEqual(messages);
  expect(app.seen(getTmwTokenAction)).toHaveLength(messages.length);
  expect(app.onComplete).toHaveBeenCalledWith(null, onError);
});

test('an error is reported without the e-mail of a customer who has not consented', async () => {
  const app = await openView(linked);
  await app.report({ onError: 'E1:Payment failed' });
  expect(
    app.seen(trackEventAction).find(({ payload }) => payload.name === 'tmwSdkError')?.payload.dict,
  ).toMatchObject({
    id: 'none',
    errorCode: 'E1',
    errorDescription: 'Payment failed',
  });
});
