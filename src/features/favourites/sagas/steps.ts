import { call, put } from 'typed-redux-saga';
import { setLoadingAction } from '@/features/app/actions';
import { trackError } from '@/tracking/trackError';
import { setFavouriteListAction, setFavouriteListActionDeprecated } from '../actions';
import type { Caller } from '../api';
import { getSortedByNameList } from '../lists';
import type { FavouriteListLite, FavouriteShoppingList } from '../types';

/** Runs the work, with `app.loading` raised if asked. A failure is reported, and gives false. */
export function* attempt(work: () => Generator, showsLoading = true) {
  try {
    if (showsLoading) yield* put(setLoadingAction(true));
    yield* call(work);
    return true;
  } catch (failure) {
    trackError(failure);
    return false;
  } finally {
    if (showsLoading) yield* put(setLoadingAction(false));
  }
}

/** `lists` are in the form that the caller asked the service for. */
export function storeLists({ areIdsOnly }: Caller, lists: readonly FavouriteListLite[]) {
  const sorted = getSortedByNameList(lists);
  return areIdsOnly
    ? put(setFavouriteListAction(sorted))
    : put(setFavouriteListActionDeprecated(sorted as FavouriteShoppingList[]));
}
