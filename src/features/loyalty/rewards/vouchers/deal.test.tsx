import { remoteValues } from '@backend/data/remoteValues';
import { returnAfter } from '@test/appState';
import { backend } from '@test/backend';
import { startNavigation, step } from '@test/navigation';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

const DAY = 86_400_000;

async function openDeal(id: string) {
  await startNavigation({ signedIn: true, remote: remoteValues });
  await step(() => navigate(Routes.Loyalty, { screen: Routes.LoyaltyRewardCenter }));
  const deal = await screen.findByTestId(`deal_${id}`);
  await step(() => fireEvent.press(deal));
  await screen.findByTestId('voucher_slot_empty');
}

test('a deal without an end date does not show today as its end', async () => {
  await startNavigation({ signedIn: true, remote: remoteValues });
  await step(() => navigate(Routes.Loyalty, { screen: Routes.LoyaltyRewardCenter }));
  const deals = await screen.findByTestId('voucher_deals');
  await step(() => fireEvent(deals, 'endReached'));
  const deal = await screen.findByTestId('deal_cleaning');
  expect(within(deal).getByText(/^\d+ \w+ -$/)).toBeOnTheScreen();
});

test('a deal that ends while it is displayed can no longer be bought', async () => {
  await openDeal('cafe');
  expect(screen.getByTestId('use_points')).toBeEnabled();
  await returnAfter(26 * DAY);
  expect(screen.getByTestId('use_points')).toBeDisabled();
  expect(screen.getByText('Campaign ended')).toBeOnTheScreen();
});

test('shows a voucher as used when the customer closes it after a shop has scanned it', async () => {
  await openDeal('cafe');
  for (const button of ['use_points', 'spend_points_confirm']) {
    await step(() => fireEvent.press(screen.getByTestId(button)));
  }
  const enlarge = await screen.findByTestId('voucher_enlarge');
  await step(() => fireEvent.press(enlarge));
  // Finds the enlarged voucher by its test id, because the purchase sheet, which is also a modal, may still be closing.
  const shown = await screen.findByTestId('scannable_voucher');
  backend.fault({
    on: 'fetchCampaignVouchers',
    change: ({ data }: { data: { fetchCampaignVouchers: { vouchers: object[] } } }) => ({
      data: {
        fetchCampaignVouchers: {
          ...data.fetchCampaignVouchers,
          vouchers: data.fetchCampaignVouchers.vouchers.map((voucher) => ({ ...voucher, status: 'USED' })),
        },
      },
    }),
  });
  await step(() => fireEvent(shown, 'requestClose'));
  expect(await screen.findByTestId('voucher_slot_spent')).toBeOnTheScreen();
});
