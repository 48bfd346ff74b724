import type { Network } from './types';

export const network: Network = {
  fetch: (input, init) => fetch(input, init),
  isInternetReachable: async () => navigator.onLine,
  watch(_ping, listener) {
    const tell = () => listener(navigator.onLine);
    const stop = new AbortController();
    addEventListener('online', tell, { signal: stop.signal });
    addEventListener('offline', tell, { signal: stop.signal });
    tell();
    return () => stop.abort();
  },
};
