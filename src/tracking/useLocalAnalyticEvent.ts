import { useStore } from 'react-redux';
import type { RootState } from '@/core/storeHooks';
import { setUpdateBasketItemEventAction } from '@/features/search/actions';
import { removeBasketEventProductFromLocal } from './basketRecords';

export function useLocalAnalyticEvent() {
  const store = useStore<RootState>();

  /** Forgets how a product was found. It reads the log when called, so that entries made since the render stay. */
  function updateBasketLocalEvent(productId: string) {
    const log = store.getState().search.basketItemQueries.basketItemQuery;
    store.dispatch(setUpdateBasketItemEventAction(removeBasketEventProductFromLocal(log, productId)));
  }

  return { updateBasketLocalEvent };
}
