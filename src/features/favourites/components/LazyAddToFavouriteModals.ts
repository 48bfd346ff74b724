import { lazyPart } from '@/core/lazyPart';

/** The sheets bring the form library, which most visits of a product never need. */
export const LazyAddToFavouriteModals = lazyPart(
  async () => (await import('./AddToFavouriteModals')).AddToFavouriteModals,
);
