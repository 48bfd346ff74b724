import type { Standing } from '@/core/standing';
import type { RootState } from '@/core/storeHooks';
import type { FavouriteListLite } from './types';

/** Returns all lists. They contain whole products or only product ids, depending on which form is stored. */
export const selectListsInUse = ({ favourites: { list, listLite } }: RootState): FavouriteListLite[] =>
  list.length > 0 ? list : listLite;
export function selectListsStanding({ favourites }: RootState): Standing {
  if (favourites.loadedAt) return 'loaded';
  if (favourites.loading) return 'loading';
  return favourites.hasListsLoadFailed ? 'failed' : 'unasked';
}
export const selectCurrentFavourite = (state: RootState) => state.favourites.current;
export const selectUnableDeleteList = (state: RootState) => state.favourites.unableDeleteList;
export const selectUnsavedListName = (state: RootState) => state.favourites.unsavedName;
