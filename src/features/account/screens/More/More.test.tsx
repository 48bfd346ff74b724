import { pressTab, startNavigation, step } from '@test/navigation';
import { fireEvent, screen } from '@testing-library/react-native';
import { internalUserCheckAction } from '@/devtools/actions';

test('only an internal user can open the event log', async () => {
  const app = await startNavigation({ signedIn: true });
  await pressTab('more');
  await screen.findByTestId('screen_MoreList');
  expect(screen.queryByText('Event Logs')).toBeNull();

  await step(() => app.dispatch(internalUserCheckAction(true)));
  await step(() => fireEvent.press(screen.getByText('Event Logs')));
  expect(app.getState().AnalyticsLog.isActiveAnalyticLog).toBe(true);
});
