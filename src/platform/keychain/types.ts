/** Secrets kept by name. A change tells whether it was made. */
export type Keychain = {
  /** Null when there is nothing, and `undefined` when it could not be read. */
  getItem(name: string): Promise<string | null | undefined>;
  setItem(name: string, value: string): Promise<boolean>;
  removeItem(name: string): Promise<boolean>;
};
