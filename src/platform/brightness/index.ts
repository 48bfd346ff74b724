import type { Brightness } from './types';

// Does nothing, because a web page cannot read or change the screen's brightness.
export const brightness: Brightness = {
  get: async () => null,
  set: async () => false,
  restore: async () => false,
};
