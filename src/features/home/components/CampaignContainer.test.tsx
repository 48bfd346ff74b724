import { signIn } from '@test/session';
import { renderWithStore, startStore } from '@test/store';
import { screen } from '@testing-library/react-native';
import { setInvitationsHeightAction } from '../actions';
import { CampaignContainer } from './CampaignContainer';

// Simulates that the code of the invitations is still loading.
jest.mock('@/core/lazyPart', () => ({
  lazyPart: () => (props: { fallback: React.ReactNode }) => props.fallback,
}));

test('a skeleton reserves the space for invitations, but not for a member who had none', async () => {
  const app = await startStore();
  await signIn(app);
  app.dispatch(setInvitationsHeightAction(0));
  const { unmount } = renderWithStore(<CampaignContainer />, app);
  expect(screen.queryByTestId('skeleton')).toBeNull();
  unmount();

  app.dispatch(setInvitationsHeightAction(138));
  renderWithStore(<CampaignContainer />, app);
  expect(screen.getByTestId('skeleton')).toHaveStyle({ height: 138 });
});
