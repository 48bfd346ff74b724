import { fireEvent, render, screen } from '@testing-library/react-native';
import { NotificationHistoryCard } from './NotificationHistoryCard';

test('a message whose picture fails to load has no empty space for the picture', async () => {
  const notification = {
    id: 1,
    title: 'Deals',
    message: 'Until Sunday',
    type: 'PROMOTION',
    imageUrl: 'https://cdn.example/deals.png',
    isNotificationViewed: false,
    receivedAt: '2026-12-27T05:00:00Z',
  };
  await render(<NotificationHistoryCard notification={notification} onPress={jest.fn()} />);
  await fireEvent(screen.getByTestId('notification_card_thumbnail'), 'error', { nativeEvent: {} });
  expect(screen.queryByTestId('notification_card_thumbnail')).toBeNull();
  expect(screen.getByText('Deals')).toBeOnTheScreen();
});
