import type { Brightness } from './types';

let current = 0.4;

export const brightness: Brightness = {
  get: async () => current,
  async set(level) {
    current = level;
    return true;
  },
  restore: (former) => brightness.set(former),
};
