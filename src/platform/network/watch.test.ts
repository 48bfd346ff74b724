import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { network } from './index.native';

jest.mock('@react-native-community/netinfo', () => ({ configure: jest.fn(), addEventListener: jest.fn() }));

test('a connection counts as lost only after 3 seconds, because the first check often fails after the phone has slept', () => {
  jest.useFakeTimers();
  const listener = jest.fn();
  network.watch({ timeout: 30_000, interval: 10_000 }, listener);
  const report = (isInternetReachable: boolean) =>
    jest.mocked(NetInfo.addEventListener).mock.calls[0]?.[0]({ isInternetReachable } as NetInfoState);

  report(false);
  jest.advanceTimersByTime(2000);
  report(true);
  jest.advanceTimersByTime(5000);
  expect(listener.mock.calls).toEqual([[true]]);

  report(false);
  jest.advanceTimersByTime(2000);
  report(false);
  jest.advanceTimersByTime(1000);
  expect(listener.mock.calls).toEqual([[true], [false]]);
});
