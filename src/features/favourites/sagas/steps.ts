import { call, put } from 'typed-redux-saga';
import { setLoadingAction } from '@/features/app/actions';
import { trackError } from '@/tracking/trackError';
import { setFavouriteListAction, setFavouriteListActionDeprecated } from '../actions';
import type { Caller } from '../api';
import { getSortedByNameList } from '../lists';
import type { FavouriteListLite, FavouriteShoppingList } from '../types';

/**
 * Runs `work` and returns whether it succeeded. Sets `app.loading` meanwhile, unless `showsLoading` is false. Errors are
 * reported, not thrown.
 */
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

/**
 * Stores the customer's lists. `lists` must have the form that `caller` requested: with product ids only, or with whole
 * products.
 */
export function storeLists({ areIdsOnly }: Caller, lists: readonly FavouriteListLite[]) {
  const sorted = getSortedByNameList(lists);
  return areIdsOnly
    ? put(setFavouriteListAction(sorted))
    : put(setFavouriteListActionDeprecated(sorted as FavouriteShoppingList[]));
}
