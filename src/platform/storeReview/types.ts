export type StoreReview = {
  /** Asks for a store review where the device offers that; the system decides whether anything is shown. */
  request(): Promise<unknown>;
};
