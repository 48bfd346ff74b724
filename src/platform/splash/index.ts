import type { Splash } from './types';

// In the browser, the splash screen is the content of the page's root element. The app's first render replaces it.
export const splash: Splash = { hold: () => undefined, hide: async () => undefined };
