import { call, select } from 'typed-redux-saga';
import { outcomeOf } from '@/core/outcomes';
import { sleep } from '@/core/sleep';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { bringBasketHereAction } from '../actions';
import { fetchBasket } from '../api';
import { basketChanges } from '../changes';
import { broughtHere, isLightBasket } from '../sagas/heldLines';
import { shopperOf } from '../shopper';

/**
 * The longest time that a web page waits for `bringBasketHere`. After this time, the page loads anyway, and shows its own error
 * message if the service still does not reply.
 */
const PATIENCE_MS = 5000;

/**
 * Moves the basket to the retailer's store that this phone uses. Wait for this before a page of the retailer's website loads
 * the basket, because another phone may have moved the basket to another store.
 */
export const bringBasketHere = () => Promise.race([outcomeOf(bringBasketHereAction()), sleep(PATIENCE_MS)]);

export function* bringBasketHereSaga() {
  if (!(yield* select(selectAccountAccessToken))) return;
  yield* basketChanges.betweenTurns(function* () {
    const shopper = yield* select(shopperOf);
    if (isLightBasket()) yield* broughtHere(shopper, [], true);
    // Loading the full basket also moves it, because the request contains the store.
    else yield* call(fetchBasket, shopper);
  });
}
