export type StoreReview = {
  /**
   * Asks for a store review if the device supports it. The system decides whether it shows a prompt. Returns false only after
   * an error.
   */
  request(): Promise<boolean | undefined>;
};
