import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = { share: jest.fn(async () => 'offered' as const) };
