import type { Keychain } from './types';

export const secrets = new Map<string, string>();
let failingReads = 0;

/** Makes the next `count` reads fail. */
export function failReads(count: number) {
  failingReads = count;
}

export const keychain: Keychain = {
  getItem: async (name) => (failingReads-- > 0 ? undefined : (secrets.get(name) ?? null)),
  setItem: async (name, value) => Boolean(secrets.set(name, value)),
  removeItem: async (name) => {
    secrets.delete(name);
    return true;
  },
};
