import { startNavigation, step } from '@test/navigation';
import { screen } from '@testing-library/react-native';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

test('a page that editors have removed shows a message without "Try again"', async () => {
  await startNavigation();
  await step(() => navigate(Routes.FlexiPage, { flexiPageHandle: 'last-summer' }));
  expect(await screen.findByText('This page is no longer available')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});
