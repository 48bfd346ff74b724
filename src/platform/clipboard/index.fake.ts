import type { Clipboard } from './types';

export const clipboard: Clipboard = { setString: jest.fn(async () => true) };
