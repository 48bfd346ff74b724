import type { Splash } from './types';

// Both functions do nothing: in the browser, the app's first render replaces the splash screen.
export const splash: Splash = { hold: () => undefined, hide: async () => undefined };
