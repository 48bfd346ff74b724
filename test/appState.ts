import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

export const changeAppState = (state: AppStateStatus) =>
  act(() => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  });

/** The customer leaves the app and comes back to it that much later. */
export async function returnAfter(ms: number) {
  await changeAppState('background');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + ms);
  await changeAppState('active');
  clock.mockRestore();
}
