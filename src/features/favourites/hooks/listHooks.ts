import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { getFavouriteListAction, setFavouriteListAction } from '../actions';
import { FavouriteAdapter } from '../adapters';
import { FAVOURITE_CACHING_DURATION } from '../constants';
import { selectListsInUse } from '../selectors';

export const useFavouriteLists = () => useAppSelector(selectListsInUse);

const inSeconds = (ms: number) => Math.floor(ms / 1000);

/**
 * Asks for the lists when the device has none or they are older than `maxAge` seconds, and moves them to the form
 * in use.
 */
export function useFetchFavouriteData(maxAge = FAVOURITE_CACHING_DURATION) {
  const { dispatch, getState } = useStore<RootState>();
  const areIdsOnly = useFeatureToggle(SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT);
  const isSignedIn = useAppSelector((state) => Boolean(selectAccountAccessToken(state)));

  useEffect(() => {
    if (!isSignedIn) return;
    const { list, listLite, loading, loadedAt } = getState().favourites;
    const isOld = !loadedAt || inSeconds(Date.now()) - inSeconds(loadedAt) > maxAge;
    const lacksProducts = !areIdsOnly && listLite.length > 0;
    if (areIdsOnly && list.length > 0)
      dispatch(setFavouriteListAction(list.map((full) => new FavouriteAdapter(full).adapt())));
    if ((lacksProducts || isOld) && !loading) dispatch(getFavouriteListAction());
  }, [dispatch, getState, isSignedIn, areIdsOnly, maxAge]);
}
