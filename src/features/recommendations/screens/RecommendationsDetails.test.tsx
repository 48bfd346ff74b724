import { backend } from '@test/backend';
import { chooseLocation } from '@test/location';
import { startNavigation, step } from '@test/navigation';
import { screen } from '@testing-library/react-native';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { RecommendationDetailType } from '../types';

test('the screen with a full list shows its products even if they took 20 seconds to load', async () => {
  await startNavigation();
  await step(() => chooseLocation());
  let answer = () => {};
  backend.fault({ on: '/lists/top-picks', until: new Promise<void>((resolve) => (answer = resolve)) });
  await step(() => navigate(Routes.RecommendationDetails, { type: RecommendationDetailType.TOPPICKS }));
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 20_000);
  answer();
  await screen.findAllByTestId(/^product_item_/);
  clock.mockRestore();
}, 90_000);
