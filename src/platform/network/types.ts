export type Network = {
  /** The platform's own `fetch`, which rejects as that does. Call `transmit`, which has a time limit, or `sendRequest` of the clients. */
  fetch: (input: RequestInfo | URL, init?: RequestInit) => Promise<Response>;
  isInternetReachable(): Promise<boolean>;
  /** Tells the listener once the first check has answered and at every change. Gives the way to stop. */
  watch(ping: { timeout: number; interval: number }, listener: (connected: boolean) => void): () => void;
};
