import { lazyPart } from '@/core/lazyPart';

/**
 * Loads the code of the favourites sheets on first use, because it includes the form library, which most customers on a product
 * page never need.
 */
export const LazyAddToFavouriteModals = lazyPart(
  async () => (await import('./AddToFavouriteModals')).AddToFavouriteModals,
);
