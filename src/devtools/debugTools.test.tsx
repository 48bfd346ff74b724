import { renderWithStore, startStore, type TestStore } from '@test/store';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { updateEnvironment } from '@/configuration/environment';
import { setFlagsAction, toggleDebugMenuAction } from '@/configuration/flags/actions';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import { ORDER_HISTORY_MIGRATION_ENABLED, STORYBOOK_FLAG } from '@/configuration/flags/flagKeys';
import { Text } from '@/design/atoms/Text';
import { setTokenAction } from '@/features/account/actions';
import { clipboard } from '@/platform/clipboard';
import { dialog } from '@/platform/dialog';
import { keychain, secrets } from '@/platform/keychain/index.fake';
import { storedValues } from '@/platform/keyValue/index.fake';
import { storeEventAction } from '@/tracking/actions';
import { analyticsLogAction, internalUserCheckAction } from './actions';
import { DebugMenuProvider } from './DebugMenuProvider';
import { clearStorage, invalidateUserData, onFeatureToggle } from './debugMenu/commands';

let store: TestStore;
const send = (action: { type: string }) => act(async () => void store.dispatch(action));

beforeEach(async () => {
  store = await startStore();
});

afterEach(() => {
  updateEnvironment('development');
  jest.restoreAllMocks();
});

test('in production, only an internal user gets the debug tools and flags, and the app does not remount', async () => {
  const mounted = jest.fn();
  function App() {
    useEffect(() => void mounted(), []);
    return <Text>{useFlags()[STORYBOOK_FLAG] ? 'override' : 'default'}</Text>;
  }
  updateEnvironment('production');
  renderWithStore(
    <DebugMenuProvider>
      <App />
    </DebugMenuProvider>,
    store,
  );
  await send(setFlagsAction({ [STORYBOOK_FLAG]: true }));
  await send(analyticsLogAction());
  expect(screen.getByText('default')).toBeTruthy();
  expect(screen.queryByTestId('analytics_log')).toBeNull();

  await send(internalUserCheckAction(true));
  expect(await screen.findByTestId('analytics_log')).toBeTruthy();
  expect(screen.getByText('override', { includeHiddenElements: true })).toBeTruthy();
  expect(mounted).toHaveBeenCalledTimes(1);
});

test('the event log opens one event at a time, and neither shows nor copies a secret', async () => {
  renderWithStore(<DebugMenuProvider />, store);
  await send(storeEventAction({ eventName: 'older', properties: { page: 'home' } }));
  await send(storeEventAction({ eventName: 'newer', properties: { user: { id: 7, idToken: 's3cret' } } }));
  await send(analyticsLogAction());
  const blanked = JSON.stringify({ user: { id: 7, idToken: '' } }, null, 2);

  fireEvent.press(await screen.findByText('older'));
  expect(screen.getByText(/"page": "home"/)).toBeTruthy();
  fireEvent.press(screen.getByText('newer'));
  expect(screen.queryByText(/"page"/)).toBeNull();
  expect(screen.getByText(blanked)).toBeTruthy();

  fireEvent.changeText(screen.getByPlaceholderText('Search Event'), 'NEW');
  fireEvent.press(screen.getByLabelText('Copy'));
  expect(clipboard.setString).toHaveBeenCalledWith(blanked);

  fireEvent.press(screen.getByText('Clear'));
  expect(screen.queryByText('newer')).toBeNull();
});

test('clearing the storage also clears the keychain, and nothing is saved again before the restart', async () => {
  storedValues.set('lang', 'th');
  for (const name of ['account', 'persist:auth', 'persist:business']) secrets.set(name, '{}');

  await clearStorage();
  store.dispatch(setFlagsAction({ [STORYBOOK_FLAG]: true }));
  await store.persistor.flush();

  expect([...storedValues.keys(), ...secrets.keys()]).toEqual([]);
  expect(dialog.alert).toHaveBeenLastCalledWith('Storage cleared', expect.any(String));
});

test('an error is shown if a session cannot be removed from the keychain', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(keychain, 'removeItem').mockImplementation(async (name) => name !== 'persist:auth');

  await clearStorage();
  expect(dialog.alert).toHaveBeenLastCalledWith('Storage cleanup error', expect.any(String));

  store.dispatch(setFlagsAction({ [STORYBOOK_FLAG]: true }));
  await waitFor(() => expect(storedValues.has('persist:root')).toBe(true));
});

test('invalidating the user data deletes the tokens and closes the menu', () => {
  store.dispatch(setTokenAction({ accessToken: 'a', authToken: 'a' }));
  store.dispatch(toggleDebugMenuAction());

  invalidateUserData();

  expect(store.getState()).toMatchObject({
    account: { data: { accessToken: null, authToken: null } },
    debugMenu: { active: false },
  });
});

test.each([true, false])('switching the migration flag from %p also switches its message', (shown) => {
  onFeatureToggle(ORDER_HISTORY_MIGRATION_ENABLED, shown);
  expect(store.getState().order.showOrderHistoryMigrationMessage).toBe(!shown);
});
