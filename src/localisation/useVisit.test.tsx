import { changeAppState } from '@test/appState';
import { act, renderHook } from '@testing-library/react-native';
import { useVisit } from './useVisit';

const HOUR = 3_600_000;

afterEach(() => void jest.useRealTimers());

test('a night away makes one new visit, which begins when the customer is back', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-10T22:00:00+07:00') });
  const visits = new Set<number>();
  await renderHook(() => visits.add(useVisit()));

  await changeAppState('background');
  await act(() => jest.advanceTimersByTimeAsync(9 * HOUR));
  expect(visits.size).toBe(1);
  await changeAppState('active');
  expect(visits.size).toBe(2);

  await act(() => jest.advanceTimersByTimeAsync(24 * HOUR));
  expect(visits.size).toBe(3);
});
