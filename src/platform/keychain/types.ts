/** Secrets kept by name. A read that fails gives null; a change tells whether it was made. */
export type Keychain = {
  getItem(name: string): Promise<string | null>;
  setItem(name: string, value: string): Promise<boolean>;
  removeItem(name: string): Promise<boolean>;
};
