import { startNavigation, step } from '@test/navigation';
import { fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { analyticSDKAction } from '@/tracking/actions';

test.each([
  [
    'the mall',
    { flexiPageHandle: 'mall', displaySingleSearchInputHeader: true },
    ['flexiPageSearchBar', undefined],
  ],
  ['a brand', { flexiPageHandle: 'brand-ruang-arun' }, ['flexiPageSearchBar']],
])('a search from the field of %s is tracked', async (_, params, sources) => {
  const app = await startNavigation();
  await step(() => navigate(Routes.FlexiPage, params));
  const field = await screen.findByTestId('flexi_search_input');
  await step(() => fireEvent.press(field));
  const events = app.seen(analyticSDKAction).filter(({ payload }) => payload.eventName === 'searchStart');
  expect(events.map(({ payload }) => payload.properties?.sourceEvent)).toEqual(sources);
});
