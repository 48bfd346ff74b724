import { customers } from '@backend/data/customers';
import { eventsReceived } from '@backend/services/analytics';
import { answerConsents, consentAnswers } from '@backend/services/consent';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { backend } from '@test/backend';
import { signIn } from '@test/session';
import { renderWithStore, startStore, type TestStore } from '@test/store';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { setFlagsAction } from '@/configuration/flags/actions';
import { APP_ENABLE_FUNDOVA_CONSENT } from '@/configuration/flags/flagKeys';
import { outcomeOf } from '@/core/outcomes';
import { sleep } from '@/core/sleep';
import { linking } from '@/platform/linking/index.fake';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { trackEventAction } from '@/tracking/actions';
import { getUserAgreementsAction } from '../actions';
import { PrivacyItem } from './PrivacyItem';
import { PrivacySettings } from './PrivacySettings';

const Stack = createNativeStackNavigator();

const Elsewhere = () => null;

async function openSettings(Screen: unknown, payLater?: { flow: string; withTabBar: false }) {
  const app = await startStore();
  setRemoteValues({ [APP_ENABLE_FUNDOVA_CONSENT]: true });
  app.dispatch(setFlagsAction({ [APP_ENABLE_FUNDOVA_CONSENT]: true }));
  await signIn(app);
  await outcomeOf(getUserAgreementsAction({}));
  if (payLater) await outcomeOf(getUserAgreementsAction({ fundovaFlow: true, defaultConsentStatus: true }));
  const params = {
    withTabBar: true,
    toggleWithRequest: true,
    privacy: app.getState().privacy.privacyList[0],
  };
  await renderWithStore(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Consent" component={Screen as ComponentType} initialParams={payLater ?? params} />
        <Stack.Screen name="More" component={Elsewhere} />
        <Stack.Screen name="Shopping" component={Elsewhere} />
      </Stack.Navigator>
    </NavigationContainer>,
    app,
  );
  return app;
}

const pressSwitch = (index: number) => fireEvent.press(screen.getAllByRole('switch')[index] as never);

test.each([
  ['the list', PrivacySettings],
  ['one consent', PrivacyItem],
])('a switch is saved even if the customer leaves %s immediately', async (_, Screen) => {
  await openSettings(Screen);
  await pressSwitch(0);
  await screen.unmount();
  await waitFor(() => expect(consentAnswers(customers[0]).marketing).toBe('WITHDRAWN'));
});

test('several quick switches are saved with one request', async () => {
  await openSettings(PrivacySettings);
  jest.useFakeTimers();
  for (const index of [0, 1, 2]) await pressSwitch(index);
  await act(() => jest.advanceTimersByTime(200));
  jest.useRealTimers();
  await waitFor(() => expect(consentAnswers(customers[0]).group).toBe('WITHDRAWN'));
  await act(() => sleep(100));
  expect(backend.received('consentUpdate')).toHaveLength(1);
});

test('a failed load shows no switches and can be repeated', async () => {
  const mend = backend.fault({ on: 'getConsent', status: 400 });
  await openSettings(PrivacySettings);
  expect(screen.queryAllByRole('switch')).toEqual([]);
  mend();
  await fireEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(screen.getAllByRole('switch')).toHaveLength(3));
});

describe('the pay-later consents', () => {
  const open = () => openSettings(PrivacySettings, { flow: 'fundova', withTabBar: false });
  const button = (name: string) => screen.getByRole('button', { name });
  async function emailInEvent(app: TestStore) {
    app.dispatch(trackEventAction({ name: 'probe' }));
    await waitFor(() => expect(eventsReceived('probe')).toHaveLength(1));
    return eventsReceived('probe')[0]?.email;
  }

  beforeEach(() => jest.mocked(linking.openURL).mockClear());

  test('can only be confirmed if the first consent is switched on, and open the wallet app after they are saved', async () => {
    const app = await open();
    await pressSwitch(0);
    expect(button('Confirm')).toBeDisabled();
    await pressSwitch(0);
    await fireEvent.press(button('Confirm'));
    await waitFor(() => expect(linking.openURL).toHaveBeenCalledWith(expect.stringContaining('wallet')));
    expect(consentAnswers(customers[0])['credit-check']).toBe('ACTIVE');
    expect(
      app
        .seen(trackEventAction)
        .map(({ payload }) => payload.name)
        .slice(-2),
    ).toEqual(['clickConsent', 'exitConsent']);
    expect(app.getState().privacy.isConsentsUpdated).toBe(true);
  });

  test('are switched on at first, and do not reveal an e-mail address that the shop’s consents protect', async () => {
    answerConsents(customers[0], { marketing: 'WITHDRAWN' });
    const app = await open();
    expect(screen.getAllByRole('switch')[0]).toBeChecked();
    await fireEvent.press(button('Confirm'));
    await waitFor(() => expect(consentAnswers(customers[0])['credit-check']).toBe('ACTIVE'));
    expect(await emailInEvent(app)).toBe('none');
  });

  test.each([
    ['the back arrow', () => fireEvent.press(screen.getByLabelText('Back'))],
    ['a failed save', () => fireEvent.press(button('Confirm'))],
    ['any other way out', () => screen.unmount()],
  ])('do not stay switched on after %s', async (_, leave) => {
    backend.fault({ on: 'consentUpdate', reply: { data: { consentUpdate: null } } });
    const app = await open();
    await leave();
    await waitFor(() => expect(app.getState().privacy.ticks).toEqual({}));
    expect(consentAnswers(customers[0])['credit-check']).toBe('NOT_GIVEN');
    expect(linking.openURL).not.toHaveBeenCalled();
    expect(app.getState().privacy.isConsentsUpdated).toBe(false);
  });
});
