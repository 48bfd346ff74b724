import { customers } from '@backend/data/customers';
import { openSession } from '@backend/services/auth';
import { render, screen } from '@testing-library/react-native';
import { AppRegistry } from 'react-native';
import { setUpPhone, visit } from './walker';

/** Starts the app from its entry file and signs the first customer in. */
export async function startApp() {
  setUpPhone();
  const registered = jest.spyOn(AppRegistry, 'registerComponent');
  require('../../index');
  const App = registered.mock.lastCall?.[1]();
  if (!App) throw new Error('No app was registered');
  render(<App />);
  await screen.findByTestId('tab_bar', {}, { timeout: 120_000 });

  const { store } = await import('@/shell/store');
  const { chooseLocation } = await import('../location');
  const { getSessionAction } = await import('@/features/auth/actions');
  const { setZipCodeModalVisibleAction } = await import('@/features/location/actions');
  await visit('the location', () => chooseLocation(), 12);
  await visit('leaving its sheet', () => store.dispatch(setZipCodeModalVisibleAction(false)), 12);
  const { sessionId } = openSession(customers[0]);
  await visit('the sign-in', () => store.dispatch(getSessionAction({ sessionId, refresh: false })), 20);
  return store;
}
