import type { Network } from './types';

/** What all such requests under way may hold together is 64 KB, and a character may take three bytes. */
const LONGEST_TO_OUTLIVE = 10_000;

/** A browser refuses to keep a longer one alive, and would not send it at all. */
const outlivesTab = ({ keepalive, body }: RequestInit = {}) =>
  keepalive && typeof body === 'string' && body.length <= LONGEST_TO_OUTLIVE;

export const network: Network = {
  fetch: (input, init) => fetch(input, { ...init, keepalive: outlivesTab(init) }),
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
