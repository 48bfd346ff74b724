// Unused. Instead, screens use `selectListsInUse`.
import type { RootState } from '@/core/storeHooks';

export const selectFavouritesList = (state: RootState) => state.favourites.list;
export const selectFavouritesListLite = (state: RootState) => state.favourites.listLite;
