import type { Splash } from './types';

// The page's own splash is the content of its root element, which the app's first frame replaces.
export const splash: Splash = { hold: () => undefined, hide: async () => undefined };
