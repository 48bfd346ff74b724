import type { Keychain } from './types';

export const secrets = new Map<string, string>();

export const keychain: Keychain = {
  getItem: async (name) => secrets.get(name) ?? null,
  setItem: async (name, value) => Boolean(secrets.set(name, value)),
  removeItem: async (name) => {
    secrets.delete(name);
    return true;
  },
};
