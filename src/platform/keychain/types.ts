/** Stores secrets by name. A change returns whether it succeeded. */
export type Keychain = {
  /** Returns null if there is no entry, and undefined if the entry could not be read. */
  getItem(name: string): Promise<string | null | undefined>;
  setItem(name: string, value: string): Promise<boolean>;
  removeItem(name: string): Promise<boolean>;
};
