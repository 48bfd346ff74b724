import { useStore } from 'react-redux';
import type { RootState } from '@/core/storeHooks';
import { setUpdateBasketItemEventAction } from '@/features/search/actions';
import { removeBasketEventProductFromLocal } from './basketRecords';

export function useLocalAnalyticEvent() {
  const store = useStore<RootState>();

  /**
   * Deletes the record of how the customer found a product. Reads the records from the Redux store when called, so that records
   * added after the render are kept.
   */
  function updateBasketLocalEvent(productId: string) {
    const log = store.getState().search.basketItemQueries.basketItemQuery;
    store.dispatch(setUpdateBasketItemEventAction(removeBasketEventProductFromLocal(log, productId)));
  }

  return { updateBasketLocalEvent };
}
