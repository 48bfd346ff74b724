import type { Brightness } from './types';

// A browser has no say over the screen.
export const brightness: Brightness = {
  get: async () => null,
  set: async () => false,
  restore: async () => false,
};
