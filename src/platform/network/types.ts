export type Network = {
  /**
   * The platform's own `fetch`, with the platform's own errors. Do not call it directly: call `transmit`, which has a time
   * limit, or `sendRequest` of `src/clients`.
   */
  fetch: (input: RequestInfo | URL, init?: RequestInit) => Promise<Response>;
  isInternetReachable(): Promise<boolean>;
  /**
   * Calls `listener` after the first check of the connection and after each change. Returns a function that stops the checks.
   */
  watch(ping: { timeout: number; interval: number }, listener: (connected: boolean) => void): () => void;
};
