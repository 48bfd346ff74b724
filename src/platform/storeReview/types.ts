export type StoreReview = {
  /**
   * Asks for a store review if the device supports it. The system decides whether it shows a prompt. Only `false` means a
   * failure.
   */
  request(): Promise<boolean | undefined>;
};
