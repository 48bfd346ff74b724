/** Stores texts that survive restarts of the app. A read returns null if it fails. A change returns whether it succeeded. */
export type KeyValue = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<boolean>;
  removeItem(key: string): Promise<boolean>;
  /** Returns null if the storage cannot be read. If the storage is empty, the list is empty. */
  getAllKeys(): Promise<readonly string[] | null>;
};
