import type { StoreReview } from './types';

export const storeReview: StoreReview = { request: async () => undefined };
