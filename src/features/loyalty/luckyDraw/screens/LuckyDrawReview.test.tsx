import { backend } from '@test/backend';
import { startNavigation, step } from '@test/navigation';
import { fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

test('after both requests have failed, "Try again" loads the lucky draws and the winners', async () => {
  const requests = ['FetchLuckyDraws', 'FetchWinnerInfoAndClaimPrizeInstructions'];
  const repairs = requests.map((on) => backend.fault({ on, status: 404 }));
  await startNavigation({ signedIn: true });
  await step(() => navigate(Routes.LuckyDrawReview));
  const retry = await screen.findByText('Try again');
  for (const repair of repairs) repair();
  await step(() => fireEvent.press(retry));
  expect(await screen.findByTestId('draw_oven')).toBeTruthy();
  expect(await screen.findAllByTestId('winner_row')).toHaveLength(2);
});
