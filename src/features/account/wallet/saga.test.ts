import { customers } from '@backend/data/customers';
import { linkWallet, revokeWallet, walletOf } from '@backend/services/wallet';
import { backend } from '@test/backend';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { getTmwTokenAction, setTmwTokenAction, updateTmwAuthCodeAction } from '../actions';
import { selectTmwData, selectTmwDataLoading } from '../selectors';

const [malee] = customers;
const registered = { phoneNumber: '081 234 5678', thaiId: '1 2345 67890 12 3' };
const held = { ...registered, accessToken: 'old', accessTokenExpiryTime: '2020-01-01T00:00:00Z' };

async function start(record: object) {
  const app = await startStore();
  await signIn(app);
  app.dispatch(setTmwTokenAction(record));
  const settled = async () => {
    await waitFor(() => expect(selectTmwDataLoading(app.getState())).toBe(false));
    return selectTmwData(app.getState());
  };
  return { ...app, settled };
}

test('two loads at the same time send one request, and the registration data is kept', async () => {
  const link = linkWallet(malee);
  const app = await start({ ...held, getTokenError: 'earlier' });
  app.dispatch(getTmwTokenAction());
  app.dispatch(getTmwTokenAction());
  expect(await app.settled()).toEqual({ ...registered, ...link });
  expect(backend.received('getCustomerTmwToken')).toHaveLength(1);
});

test.each([
  ['no link', () => undefined, { ...held, getTokenError: null }],
  ['another error', () => backend.fault({ on: 'getCustomerTmwToken', status: 400 }), held],
  [
    'a refused refresh',
    () => linkWallet(malee) && revokeWallet(malee),
    { getTokenError: 'ERROR.INVALID_REFRESH_TOKEN', accessToken: null },
  ],
])('loading the token with %s stores the expected record', async (_, arrange, record) => {
  const app = await start(held);
  arrange();
  app.dispatch(getTmwTokenAction());
  expect(await app.settled()).toEqual(record);
});

test('a visitor sends no request', async () => {
  const app = await startStore();
  app.dispatch(getTmwTokenAction());
  expect(selectTmwDataLoading(app.getState())).toBe(false);
  expect(backend.received('getCustomerTmwToken')).toEqual([]);
});

test('a slow load does not undo a registration that was made meanwhile', async () => {
  const app = await start({});
  backend.fault({ on: 'getCustomerTmwToken', delayMs: 20 });
  app.dispatch(getTmwTokenAction());
  app.dispatch(setTmwTokenAction(registered));
  await waitFor(async () => expect(await app.settled()).toEqual({ ...registered, getTokenError: null }));
});

test('the wallet is linked even if the reply to the code is lost', async () => {
  const app = await start(registered);
  backend.fault({ on: 'updateCustomerTmwToken', loseReply: true });
  app.dispatch(updateTmwAuthCodeAction('code'));
  expect(await app.settled()).toEqual({ ...registered, ...walletOf(malee), accessToken: expect.any(String) });
});

test('a code is exchanged only once for a token, and a refused code changes nothing', async () => {
  const app = await start(registered);
  app.dispatch(updateTmwAuthCodeAction('code'));
  const linked = await app.settled();
  expect(linked).toEqual({ ...registered, ...walletOf(malee), accessToken: expect.any(String) });
  app.dispatch(updateTmwAuthCodeAction('code'));
  expect(await app.settled()).toBe(linked);
});
