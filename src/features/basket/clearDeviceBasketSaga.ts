import { put, select } from 'typed-redux-saga';
import { writeBasketAction, writeBasketPreviewAction } from './actions';
import { selectStoredBasket } from './selectors';

/** Empties the lines on the device only. The basket's id, voucher and fees stay. */
export function* clearDeviceBasketSaga() {
  const { basket } = yield* select(selectStoredBasket);
  const noLines = {
    items: [],
    mappedUnavailableItems: [],
    // The lines are made of these again when promotions are merged into the record.
    basketItems: undefined,
    unavailableItems: undefined,
    subtotal: 0,
    discount: 0,
    total: 0,
    priceUnit: '',
  };
  // The record goes first: logout resets it with its next action, and a later write would bring it back.
  yield* put(writeBasketAction({ data: { basket: { ...basket, ...noLines } } }));
  yield* put(writeBasketPreviewAction({ data: [] }));
}
