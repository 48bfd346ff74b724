/*
 * Runs the consent screens in a real navigator against a store and the test backend, then checks
 * what the backend has saved. `openSettings` must finish first, because it signs in and loads the
 * consents that the switches show.
 */
import { customers } from '@backend/data/customers';
import { consentAnswers } from '@backend/services/consent';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { backend } from '@test/backend';
import { signIn } from '@test/session';
import { renderWithStore, startStore } from '@test/store';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { sleep } from '@/configuration/utilities/sleep';
import { getUserAgreementsAction } from '../actions';
import { PrivacyItem } from './PrivacyItem';
import { PrivacySettings } from './PrivacySettings';

const Stack = createNativeStackNavigator();

async function openSettings(Screen: unknown) {
  const app = await startStore();
  await signIn(app);
  app.dispatch(getUserAgreementsAction({}));
  await waitFor(() => expect(app.getState().privacy.privacyList).toHaveLength(3));
  // Built only after the list has loaded, since it takes the first consent from the store. Both
  // screens receive the same params.
  const params = {
    withTabBar: true,
    toggleWithRequest: true,
    privacy: app.getState().privacy.privacyList[0],
  };
  await renderWithStore(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Consent" component={Screen as ComponentType} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
    app,
  );
}

const pressSwitch = (index: number) => fireEvent.press(screen.getAllByRole('switch')[index] as never);

test.each([
  ['the list', PrivacySettings],
  ['one consent', PrivacyItem],
])('leaving %s right after a switch still saves', async (_, Screen) => {
  await openSettings(Screen);
  await pressSwitch(0);
  // Unmounts straight after the press, so the save must not depend on the screen still being
  // there.
  await screen.unmount();
  await waitFor(() => expect(consentAnswers(customers[0]).marketing).toBe('WITHDRAWN'));
});

test('quick switches end in one save', async () => {
  await openSettings(PrivacySettings);
  // Installed only now, because loading needs real time. The clock then stands still between the
  // three presses.
  jest.useFakeTimers();
  for (const index of [0, 1, 2]) await pressSwitch(index);
  await act(() => jest.advanceTimersByTime(200));
  jest.useRealTimers();
  await waitFor(() => expect(consentAnswers(customers[0]).group).toBe('WITHDRAWN'));
  // Gives a second request time to arrive, as the count could otherwise be checked too early.
  await act(() => sleep(100));
  expect(backend.received('consentUpdate')).toHaveLength(1);
});
