import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { guard } from '../guard';
import type { Network } from './types';

/** Whether the internet can be reached. Null until the first check has finished. */
const reachable = (state: NetInfoState) => (state.isConnected === false ? false : state.isInternetReachable);

/**
 * How long a connection must be lost before the app reports it, in ms. When the customer returns to the app, the first check
 * often fails although the phone is online, and a change from Wi-Fi to mobile data takes a moment.
 */
const LOST_MS = 3000;
/** How long to wait before a failed check is repeated, in ms. */
const RECHECK_MS = 1000;

export const network: Network = {
  fetch: (input, init) => fetch(input, init),
  isInternetReachable: () =>
    guard('Checking the network', true, async () => reachable(await NetInfo.fetch()) ?? true),
  watch({ timeout, interval }, listener) {
    NetInfo.configure({
      reachabilityRequestTimeout: timeout,
      reachabilityShortTimeout: RECHECK_MS,
      reachabilityLongTimeout: interval,
    });
    let loss: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = NetInfo.addEventListener((state) => {
      const connected = reachable(state);
      if (connected === false) {
        loss ??= setTimeout(() => listener(false), LOST_MS);
        return;
      }
      clearTimeout(loss);
      loss = undefined;
      if (connected) listener(true);
    });
    return () => {
      clearTimeout(loss);
      unsubscribe();
    };
  },
};
