import { isAvailableAsync, requestReview } from 'expo-store-review';
import { attempt } from '../guard';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  request: () => attempt('Asking for a review', async () => (await isAvailableAsync()) && requestReview()),
};
