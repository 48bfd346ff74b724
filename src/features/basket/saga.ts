import { BASKET_SYNC_DEBOUNCE_INTERVAL } from '@/configuration/appConstants';
import { onEvery, onLatest, onOneAtATime, onQuiet } from '@/core/watchers';
import { untilLogout } from '@/features/auth/untilLogout';
import * as actions from './actions';
import { clearDeviceBasketSaga } from './clearDeviceBasketSaga';
import { addBasketItemSaga, addPendingBasketItemSaga } from './sagas/addSagas';
import { addFavouriteItemsToBasketSaga } from './sagas/favouriteSagas';
import { addBasketItemsSaga, addBasketItemsSagaV2 } from './sagas/groupSagas';
import {
  changeBasketItemQuantitySaga,
  removeBasketItemSaga,
  updateBasketItemQuantitySaga,
  verifyBasketItemsQuantitySaga,
} from './sagas/lineSagas';
import {
  calculateBasketSaga,
  getBasketPreviewSaga,
  getBasketV5Saga,
  rereadBasketSaga,
  updateBasketStoreCodeSaga,
  updateBasketStoreInfoSaga,
} from './sagas/loadSagas';
import { removeUnavailableItemsSaga, updateBasketItemsSaga, updateBasketV4Saga } from './sagas/updateSagas';

export const basketSagas = [
  // No tap may cancel another one: these wait for their turn (`sagas/turns.ts`).
  onEvery(actions.addBasketItemAction, untilLogout(addBasketItemSaga)),
  onEvery(actions.changeBasketItemQuantityAction, changeBasketItemQuantitySaga),
  onEvery(actions.removeBasketItemAction, removeBasketItemSaga),
  onEvery(actions.updateBasketItemQuantityAction, untilLogout(updateBasketItemQuantitySaga)),
  onEvery(actions.updateBasketStoreCodeAction, untilLogout(updateBasketStoreCodeSaga)),
  onEvery(actions.updateBasketStoreInfoAction, untilLogout(updateBasketStoreInfoSaga)),

  onLatest(actions.addBasketItemsAction, untilLogout(addBasketItemsSaga)),
  onLatest(actions.addBasketItemsActionV2, untilLogout(addBasketItemsSagaV2)),
  onOneAtATime(
    actions.addFavouriteItemsToBasketAction,
    ({ payload }) => payload.id,
    untilLogout(addFavouriteItemsToBasketSaga),
  ),
  onLatest(actions.addPendingBasketItemAction, addPendingBasketItemSaga),
  onLatest(actions.clearDeviceBasketAction, clearDeviceBasketSaga),
  onLatest(actions.removeUnavailableItemsAction, removeUnavailableItemsSaga),
  onLatest(actions.verifyBasketItemsQuantityAction, untilLogout(verifyBasketItemsQuantitySaga)),
  onLatest(actions.updateBasketV4Action, untilLogout(updateBasketV4Saga)),
  onLatest(actions.updateBasketItemsAction, untilLogout(updateBasketItemsSaga)),
  onQuiet(
    BASKET_SYNC_DEBOUNCE_INTERVAL,
    actions.updateBasketItemsDebounceAction,
    untilLogout(updateBasketItemsSaga),
  ),

  onLatest(actions.getBasketV5PreviewAction, untilLogout(getBasketPreviewSaga)),
  onLatest(actions.getBasketV5Action, untilLogout(getBasketV5Saga)),
  onLatest(actions.calculateBasketAction, untilLogout(calculateBasketSaga)),
  onLatest(actions.rereadBasketAction, untilLogout(rereadBasketSaga)),
];
