export type StoreReview = {
  /** Asks for a store review where the device offers that; the system decides whether anything is shown. Only false is a failure. */
  request(): Promise<boolean | undefined>;
};
