import { call, select } from 'typed-redux-saga';
import { outcomeOf } from '@/core/outcomes';
import { sleep } from '@/core/sleep';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { bringBasketHereAction } from '../actions';
import { fetchBasket } from '../api';
import { basketChanges } from '../changes';
import { broughtHere, isLightBasket } from '../sagas/heldLines';
import { shopperOf } from '../shopper';

/** A page is not held back for longer. Should the service stay silent, it says so itself. */
const PATIENCE_MS = 5000;

/**
 * The retailer's own pages go by the store at which the basket is: that of the phone which named it last, perhaps a
 * colleague's. Wait for this before such a page reads the basket.
 */
export const bringBasketHere = () => Promise.race([outcomeOf(bringBasketHereAction()), sleep(PATIENCE_MS)]);

export function* bringBasketHereSaga() {
  if (!(yield* select(selectAccountAccessToken))) return;
  yield* basketChanges.betweenTurns(function* () {
    const shopper = yield* select(shopperOf);
    if (isLightBasket()) yield* broughtHere(shopper, [], true);
    // Each read of the whole basket names the store.
    else yield* call(fetchBasket, shopper);
  });
}
