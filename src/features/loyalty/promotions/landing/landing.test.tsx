import { backend } from '@test/backend';
import { startNavigation, step } from '@test/navigation';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { logoutAction } from '@/features/auth/actions';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

const open = (flexiPageHandle: string) =>
  step(() => navigate(Routes.LoyaltyMegaLanding, { flexiPageHandle }));

test('offers a retry if a page fails to load, and never shows another page instead', async () => {
  await startNavigation({ signedIn: true });
  const mend = backend.fault({ on: '/content/flexi-page', status: 400 });
  await open('loyalty');
  await screen.findByTestId('load_failure');
  mend();
  await step(() => fireEvent.press(screen.getByText('Try again')));
  await waitFor(() => expect(screen.getByText('Brand offers')).toBeOnTheScreen());

  backend.fault({ on: '/content/flexi-page', status: 400 });
  await open('another-page');
  await screen.findByTestId('load_failure');
  expect(screen.queryByText('Brand offers')).toBeNull();
});

test('loads an open page again for the visitor when the session ends', async () => {
  const app = await startNavigation({ signedIn: true });
  await open('loyalty');
  await screen.findByText('Brand offers');
  await step(() => app.dispatch(logoutAction()));
  await waitFor(() => expect(selectAccountAccessToken(app.getState())).toBeFalsy());
  await screen.findByText('Brand offers');
});

test('hides brand offers that have ended', async () => {
  await startNavigation({ signedIn: true });
  await open('loyalty');
  const promises = () => screen.getAllByText(/^When you/).map(({ props }) => props.children);
  await screen.findByText('Brand offers');
  expect(promises()).toContain('When you buy 6 packs');
  expect(promises()).not.toContain('When you buy 2 packs');
});
