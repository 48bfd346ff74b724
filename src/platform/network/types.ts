export type Network = {
  /** The platform's own `fetch`, which rejects as that does. Service calls go through `@/clients/transport`. */
  fetch: (input: RequestInfo | URL, init?: RequestInit) => Promise<Response>;
  isInternetReachable(): Promise<boolean>;
  /** Tells the listener once the first check has answered and at every change. Gives the way to stop. */
  watch(ping: { timeout: number; interval: number }, listener: (connected: boolean) => void): () => void;
};
