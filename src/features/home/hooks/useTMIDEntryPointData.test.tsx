import { customers } from '@backend/data/customers';
import { cardsOf } from '@backend/services/membership';
import { backend } from '@test/backend';
import { openRoutes, startNavigation, step } from '@test/navigation';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { linkMemberCardAction } from '@/features/membership/actions';

test('"Scan card" opens the card list for a member without a default card', async () => {
  for (const card of cardsOf(customers[0])) card.isDefault = false;
  await startNavigation({ signedIn: true });
  const button = await screen.findByText('Scan card');
  await step(() => fireEvent.press(button));
  await waitFor(() => expect(openRoutes()).toBe('Main, AccountLinkage'));
  expect(screen.queryByTestId('digital_card_full_screen_modal')).toBeNull();
});

test('"Scan card" shows no card while another card becomes the default', async () => {
  const app = await startNavigation({ signedIn: true });
  const button = await screen.findByText('Scan card');
  await step(() => fireEvent.press(button));
  const modal = await screen.findByTestId('digital_card_full_screen_modal');
  expect(modal).toHaveTextContent(/00100100100116/);
  backend.fault({ on: 'linkTovakMembershipCard', until: new Promise(() => {}) });
  await step(() => app.dispatch(linkMemberCardAction({ id: 'card-00100100100224' })));
  expect(modal).not.toHaveTextContent(/001001001/);
});
