import type { Haptics } from './types';

export const haptics: Haptics = { impactLight: jest.fn(async () => true) };
