import type { KeyValue } from './types';

export const storedValues = new Map<string, string>();

export const keyValue: KeyValue = {
  getItem: async (key) => storedValues.get(key) ?? null,
  setItem: async (key, value) => Boolean(storedValues.set(key, value)),
  removeItem: async (key) => {
    storedValues.delete(key);
    return true;
  },
  getAllKeys: async () => [...storedValues.keys()],
};
