/** Texts kept by key across restarts. A read that fails gives null; a change tells whether it was made. */
export type KeyValue = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<boolean>;
  removeItem(key: string): Promise<boolean>;
  /** Null when the storage cannot be read, which is not the same as an empty one. */
  getAllKeys(): Promise<readonly string[] | null>;
};
