import type { StoreReview } from './types';

export const storeReview: StoreReview = { request: jest.fn(async () => undefined) };
