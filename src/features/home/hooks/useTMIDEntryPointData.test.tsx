import { customers } from '@backend/data/customers';
import { cardsOf } from '@backend/services/membership';
import { openRoutes, startNavigation, step } from '@test/navigation';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

test('"Scan card" opens the card list for a member without a default card', async () => {
  for (const card of cardsOf(customers[0])) card.isDefault = false;
  await startNavigation({ signedIn: true });
  const button = await screen.findByText('Scan card');
  await step(() => fireEvent.press(button));
  await waitFor(() => expect(openRoutes()).toBe('Main, AccountLinkage'));
  expect(screen.queryByTestId('digital_card_full_screen_modal')).toBeNull();
});
