export type FetchStatus = 'success' | 'failure' | 'throttled' | 'no_fetch_yet';

/** An unknown key reads as '', 0 and false. */
export type RemoteValue = {
  asString(): string;
  asNumber(): number;
  asBoolean(): boolean;
};

export type RemoteValues = Readonly<Record<string, string | number | boolean>>;

/** Values that the retailer changes without a release. The status and the activated values survive restarts. */
export type RemoteConfig = {
  setMinimumFetchInterval(ms: number): Promise<boolean>;
  setDefaults(defaults: RemoteValues): Promise<boolean>;
  /** Tells whether both went through, not whether a value changed. */
  fetchAndActivate(): Promise<boolean>;
  /** Puts the values of an announced update in force. */
  activate(): Promise<boolean>;
  /** Known once the defaults have been set. */
  lastFetchStatus(): FetchStatus;
  getValue(key: string): RemoteValue;
  /** Gives the function that ends the subscription. An error does not end it. */
  onUpdate(listener: { updated(): void; failed(error: unknown): void }): () => void;
};
