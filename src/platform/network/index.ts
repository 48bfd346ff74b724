import type { Network } from './types';

/**
 * The longest body of a `keepalive` request, in characters. A browser allows 64 KB for all running `keepalive` requests
 * together, and a character may take three bytes.
 */
const LONGEST_TO_OUTLIVE = 10_000;

/**
 * Whether the request should continue after the tab is closed. A browser does not send a `keepalive` request at all if its body
 * is too long.
 */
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
