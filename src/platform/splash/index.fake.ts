import type { Splash } from './types';

export const splash: Splash = { hold: jest.fn(), hide: jest.fn(async () => undefined) };
