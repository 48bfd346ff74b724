import type { RootState } from '@/core/storeHooks';
import type { FavouriteListLite } from './types';

/** @public */
export const selectFavouritesList = (state: RootState) => state.favourites.list;
/** @public */
export const selectFavouritesListLite = (state: RootState) => state.favourites.listLite;
export const selectListsInUse = (state: RootState, areIdsOnly: boolean): FavouriteListLite[] =>
  areIdsOnly ? state.favourites.listLite : state.favourites.list;
export const selectCurrentFavourite = (state: RootState) => state.favourites.current;
export const selectUnableDeleteList = (state: RootState) => state.favourites.unableDeleteList;
export const selectUnsavedListName = (state: RootState) => state.favourites.unsavedName;
