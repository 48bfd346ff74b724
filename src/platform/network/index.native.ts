import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { guard } from '../guard';
import type { Network } from './types';

/** Whether the internet can be reached. Null until the first check has finished. */
const reachable = (state: NetInfoState) => (state.isConnected === false ? false : state.isInternetReachable);

export const network: Network = {
  fetch: (input, init) => fetch(input, init),
  isInternetReachable: () =>
    guard('Checking the network', true, async () => reachable(await NetInfo.fetch()) ?? true),
  watch({ timeout, interval }, listener) {
    NetInfo.configure({
      reachabilityRequestTimeout: timeout,
      reachabilityShortTimeout: interval,
      reachabilityLongTimeout: interval,
    });
    return NetInfo.addEventListener((state) => {
      const connected = reachable(state);
      if (connected !== null) listener(connected);
    });
  },
};
