import type { Store } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { FAVOURITE_ASYNC_STORAGE_KEY } from '@/configuration/appConstants';
import { SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { keyValue } from '@/platform/keyValue';
import { getFavouriteListAction, setFavouriteListAction, setFavouriteListActionDeprecated } from '../actions';
import { FavouriteAdapter } from '../adapters';
import { FAVOURITE_CACHING_DURATION } from '../constants';
import { selectListsInUse } from '../selectors';

/** All lists, in the form that the flag asks for. */
export function useFavouriteLists() {
  const areIdsOnly = useFeatureToggle(SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT);
  return useAppSelector((state) => selectListsInUse(state, areIdsOnly));
}

const inSeconds = (ms: number) => Math.floor(ms / 1000);

function renew(store: Store<RootState>, loadedAt: string | null, areIdsOnly: boolean, maxAge: number) {
  const { list, listLite, loading } = store.getState().favourites;
  const isOld = !loadedAt || inSeconds(Date.now()) - inSeconds(Number.parseInt(loadedAt, 10)) > maxAge;
  const lacksProducts = !areIdsOnly && listLite.length > 0;

  if (lacksProducts) store.dispatch(setFavouriteListAction([]));
  if (areIdsOnly && list.length > 0) {
    store.dispatch(setFavouriteListActionDeprecated([]));
    store.dispatch(setFavouriteListAction(list.map((full) => new FavouriteAdapter(full).adapt())));
  }
  if (lacksProducts || (isOld && !loading)) store.dispatch(getFavouriteListAction());
}

/**
 * Asks for the lists when the device has none or they are older than `maxAge` seconds, and moves them to the form
 * in use. Gives whether it has looked.
 */
export function useFetchFavouriteData(maxAge = FAVOURITE_CACHING_DURATION) {
  const store = useStore<RootState>();
  const areIdsOnly = useFeatureToggle(SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT);
  const isSignedIn = useAppSelector((state) => Boolean(selectAccountAccessToken(state)));
  const [hasLooked, setLooked] = useState(false);

  useEffect(() => {
    if (!isSignedIn) return;
    let isWanted = true;
    void keyValue.getItem(FAVOURITE_ASYNC_STORAGE_KEY).then((loadedAt) => {
      if (!isWanted) return;
      renew(store, loadedAt, areIdsOnly, maxAge);
      setLooked(true);
    });
    return () => {
      isWanted = false;
    };
  }, [store, isSignedIn, areIdsOnly, maxAge]);

  return hasLooked;
}
