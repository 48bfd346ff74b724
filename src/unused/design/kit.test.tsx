/*
 * Checks the fade timing of the toast and where the header's back button leads. The first test
 * moves fake timers forward by hand, while the second returns to real ones and records what the
 * button dispatches.
 */
import { useNavigation } from '@react-navigation/native';
import { renderWithStore, startStore } from '@test/store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { setPrevRouteAction } from '@/features/app/actions';
import { BottomToast } from './BottomToast';
import { TransparentHeader } from './TransparentHeader';

// Only the hook is replaced. The action creators stay real, so the test can compare the actions
// they build.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
}));

test('a BottomToast that is hidden at once still fades in fully before it fades out', () => {
  jest.useFakeTimers();
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  const opacity = () =>
    StyleSheet.flatten(screen.getByTestId('bottom_toast', { includeHiddenElements: true }).props.style)
      .opacity;
  // The toast is hidden after 100 ms, yet must be opaque at 1050 ms and gone at 1650 ms.
  render(<BottomToast visible message="Saved" />);
  pass(100);
  screen.rerender(<BottomToast message="Saved" />);
  pass(950);
  expect(opacity()).toBeCloseTo(1);
  pass(600);
  expect(opacity()).toBe(0);
});

test('TransparentHeader goes back one screen, or to the previous route if one is stored', async () => {
  // The fake timers of the test above would otherwise stay in force here.
  jest.useRealTimers();
  const dispatch = jest.fn();
  jest.mocked(useNavigation).mockReturnValue({ dispatch });
  const store = await startStore();
  const goBack = () => {
    renderWithStore(<TransparentHeader />, store);
    fireEvent.press(screen.getByTestId('header_back_icon'));
    screen.unmount();
  };

  // Both presses use the same store, so the order matters: the first must happen before a route is
  // stored.
  goBack();
  store.dispatch(setPrevRouteAction('Main'));
  goBack();
  expect(dispatch.mock.calls).toMatchObject([
    [{ type: 'POP' }],
    [{ type: 'NAVIGATE', payload: { name: 'Main' } }],
  ]);
});
