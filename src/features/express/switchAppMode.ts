import { storeFacade } from '@/core/storeFacade';
import { setAppMode } from '@/features/app/actions';
import { AppMode } from '@/features/app/types';
import { updateBasketStoreCodeAction } from '@/features/basket/actions';
import { setStoreCodesAction } from '@/features/location/actions';
import { selectExpressMultiStoreStores, selectRegularMultiStoreStores } from '@/features/location/selectors';

/**
 * Switches the express mode on or off. Use only this function, because it changes the stores, the mode and the basket's store
 * together.
 */
export function switchAppMode(mode: AppMode) {
  const state = storeFacade.getState();
  if (!state) return;
  const selectStores =
    mode === AppMode.express ? selectExpressMultiStoreStores : selectRegularMultiStoreStores;
  storeFacade.dispatch(setStoreCodesAction(selectStores(state)));
  storeFacade.dispatch(setAppMode(mode));
  storeFacade.dispatch(updateBasketStoreCodeAction());
}
