import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

export const changeAppState = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    const { calls, results } = jest.mocked(AppState.addEventListener).mock;
    for (const [index, [, listener]] of calls.entries())
      if (jest.mocked(results[index]?.value.remove).mock.calls.length === 0) listener(state);
  });

/** The customer leaves the app and returns after `ms` milliseconds. */
export async function returnAfter(ms: number) {
  await changeAppState('background');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + ms);
  await changeAppState('active');
  clock.mockRestore();
}
