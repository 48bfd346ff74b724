import { onEachInTurn, onEvery, onLatest, onOneAtATime } from '@/core/watchers';
import { untilLogout } from '@/features/auth/untilLogout';
import * as actions from './actions';
import {
  createFavouriteListSaga,
  deleteFavouriteSaga,
  getFavouriteListSaga,
  getFavouriteSaga,
  trackFavouriteListUpdateSaga,
  updateFavouriteSaga,
} from './sagas/listSagas';
import { updateMultipleFavoriteSaga, updateMultipleFavoriteWithProductsSaga } from './sagas/productSagas';

export const favouritesSagas = [
  onLatest(actions.getFavouriteListAction, untilLogout(getFavouriteListSaga)),
  onOneAtATime(
    actions.createFavouriteListAction,
    ({ payload: name }) => name,
    untilLogout(createFavouriteListSaga),
  ),
  onLatest(actions.getFavouriteAction, untilLogout(getFavouriteSaga)),
  onEvery(actions.updateFavouriteAction, untilLogout(updateFavouriteSaga)),
  // Each one: a deletion that was abandoned would leave its list on the device.
  onOneAtATime(actions.deleteFavouriteAction, ({ payload }) => payload.id, untilLogout(deleteFavouriteSaga)),
  // Each one: a save may wait for edits, and one that was abandoned would be lost.
  onEachInTurn(actions.updateMultipleFavouriteAction, untilLogout(updateMultipleFavoriteSaga)),
  onEachInTurn(
    actions.updateMultipleFavouriteWithProductsAction,
    untilLogout(updateMultipleFavoriteWithProductsSaga),
  ),
  onEvery(actions.trackFavouriteListUpdateAction, trackFavouriteListUpdateSaga),
];
