import { NavigationContainer } from '@react-navigation/native';
import { renderWithStore, startStore } from '@test/store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { TAB_BAR_HEIGHT } from '@/configuration/constants/layout';
import { setFacetsV2Action, setFilterParamsActionV2 } from '../actions';
import { SearchFilter } from '../filters/components/SearchFilter';
import { AboveKeyboard } from './AboveKeyboard';

test('the filter icon is inert with nothing to filter, and otherwise counts the choices and opens the sheet', async () => {
  const app = await startStore();
  const setVisible = jest.fn();
  renderWithStore(
    <NavigationContainer>
      <SearchFilter showFilterIcon filterSheetVisible={false} setFilterSheetVisible={setVisible} />
    </NavigationContainer>,
    app,
  );
  const press = () => fireEvent.press(screen.getByTestId('search_filter_menu_button'));
  press();
  expect(setVisible).not.toHaveBeenCalled();

  act(() => {
    app.dispatch(
      setFacetsV2Action([
        {
          attribute: 'brand',
          stats: { min: 0, max: 0, avg: 0, sum: 0 },
          items: [{ count: 2, label: 'Mali', value: 'Mali' }],
        },
      ]),
    );
    app.dispatch(setFilterParamsActionV2({ brands: ['Mali'] }));
  });
  press();
  expect(setVisible).toHaveBeenCalledWith(true);
  expect(screen.getByText('1')).toBeTruthy();
});

test('the apology stays above a keyboard that was open before it came, and takes the room back', async () => {
  jest.useFakeTimers();
  const endCoordinates = { screenX: 0, screenY: 500, width: 390, height: 300 };
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(endCoordinates);
  render(<AboveKeyboard />);
  expect(screen.getByTestId('above_keyboard')).toHaveAnimatedStyle({ marginBottom: 300 - TAB_BAR_HEIGHT });

  act(() => {
    DeviceEventEmitter.emit('keyboardDidHide', {});
    jest.advanceTimersByTime(400);
  });
  expect(screen.getByTestId('above_keyboard')).toHaveAnimatedStyle({ marginBottom: 0 });
  jest.useRealTimers();
});
