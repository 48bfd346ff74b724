import { remoteValues } from '@backend/data/remoteValues';
import { backend } from '@test/backend';
import { startNavigation, step } from '@test/navigation';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

const open = () => step(() => navigate(Routes.Loyalty, { screen: Routes.LoyaltyReview }));
const press = (text: string) => step(() => fireEvent.press(screen.getByText(text)));

async function sendCode(code: string) {
  await step(() => fireEvent.changeText(screen.getByPlaceholderText('Enter rewards code'), code));
  await press('Activate');
}

test('each reward code gets its own answer, also when the first one is slow and its box was left', async () => {
  await startNavigation({ signedIn: true, remote: remoteValues });
  await open();
  let answer = () => {};
  backend.fault({
    on: 'customerCodeActivationV2',
    times: 1,
    until: new Promise<void>((resolve) => (answer = resolve)),
  });
  await screen.findByPlaceholderText('Enter rewards code');
  await sendCode('WELCOME100');
  await press('History');
  await press('Overview');
  expect(screen.getByDisplayValue('WELCOME100')).toBeOnTheScreen();

  await step(answer);
  await screen.findByText('Rewards activated!');
  await press('Later');
  await sendCode('nonsense');
  await screen.findByText('Incorrect code. Please check and try again.');
  await waitFor(() => expect(screen.queryByText('Rewards activated!')).toBeNull());
  expect(screen.getByDisplayValue('nonsense')).toBeOnTheScreen();
});
