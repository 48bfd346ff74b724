export type FetchStatus = 'success' | 'failure' | 'throttled' | 'no_fetch_yet';

/** The value of one key. If the key is unknown, the functions return '', 0 and false. */
export type RemoteValue = {
  asString(): string;
  asNumber(): number;
  asBoolean(): boolean;
};

export type RemoteValues = Readonly<Record<string, string | number | boolean>>;

/** Settings that the retailer can change without a release. The fetch status and the activated values survive restarts. */
export type RemoteConfig = {
  setMinimumFetchInterval(ms: number): Promise<boolean>;
  setDefaults(defaults: RemoteValues): Promise<boolean>;
  /** Returns whether both steps succeeded, not whether a value has changed. */
  fetchAndActivate(): Promise<boolean>;
  /** Applies the new values that `onUpdate` has announced. */
  activate(): Promise<boolean>;
  /** Correct only after `setDefaults` has finished. */
  lastFetchStatus(): FetchStatus;
  getValue(key: string): RemoteValue;
  /** Returns a function that unsubscribes. An error does not end the subscription. */
  onUpdate(listener: { updated(): void; failed(error: unknown): void }): () => void;
};
