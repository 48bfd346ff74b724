import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useVisit } from '@/core/visit';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { getFavouriteListAction, setFavouriteListAction } from '../actions';
import { FavouriteAdapter } from '../adapters';
import { selectListsInUse } from '../selectors';

export const useFavouriteLists = () => useAppSelector(selectListsInUse);

/**
 * Loads the favourites lists once per visit, even if several screens use this hook. If the feature flag for lists with product
 * ids only is on, removes all other product data from the stored lists.
 */
export function useFetchFavouriteData() {
  const { dispatch, getState } = useStore<RootState>();
  const areIdsOnly = useFeatureToggle(SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT);
  const isSignedIn = useAppSelector((state) => Boolean(selectAccountAccessToken(state)));
  const visit = useVisit();

  useEffect(() => {
    if (!isSignedIn) return;
    const { list, listLite, loading, loadedAt } = getState().favourites;
    const lacksProducts = !areIdsOnly && listLite.length > 0;
    if (areIdsOnly && list.length > 0)
      dispatch(setFavouriteListAction(list.map((full) => new FavouriteAdapter(full).adapt())));
    if ((lacksProducts || loadedAt < visit) && !loading) dispatch(getFavouriteListAction());
  }, [dispatch, getState, isSignedIn, areIdsOnly, visit]);
}
