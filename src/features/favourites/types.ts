import type { ProductContract } from '@/features/product/types';

/** Enough to draw a product's heart and the list of lists. Product ids have no prefix. */
export type FavouriteListLite = { id: string; name: string; shoppingListItems: { id: string }[] };

export type FavouriteItem = { id: string; quantity: number; product: ProductContract };
export type FavouriteShoppingList = {
  id: string;
  name: string;
  shoppingListItems: FavouriteItem[];
  storeCode?: string;
};

export type FavouritesState = {
  /** A flag decides whether the lists are kept here or in `listLite`. */
  list: FavouriteShoppingList[];
  listLite: FavouriteListLite[];
  current: FavouriteShoppingList | null;
  loading: boolean;
  unableDeleteList: boolean;
  showFavouriteMigrationMessage: boolean;
};
