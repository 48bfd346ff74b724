import { call, select } from 'typed-redux-saga';
import { outcomeOf } from '@/core/outcomes';
import { sleep } from '@/core/sleep';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { bringBasketHereAction } from '../actions';
import { fetchBasket } from '../api';
import { basketChanges } from '../changes';
import { broughtHere, isLightBasket } from '../sagas/heldLines';
import { shopperOf } from '../shopper';

/** A page waits at most this long. If the service does not answer, the page itself shows an error. */
const PATIENCE_MS = 5000;

/**
 * Moves the basket to this phone's store. Wait for this before a page of the retailer's website loads the basket. The page
 * shows the basket at the last store that any phone has sent, perhaps a colleague's.
 */
export const bringBasketHere = () => Promise.race([outcomeOf(bringBasketHereAction()), sleep(PATIENCE_MS)]);

export function* bringBasketHereSaga() {
  if (!(yield* select(selectAccountAccessToken))) return;
  yield* basketChanges.betweenTurns(function* () {
    const shopper = yield* select(shopperOf);
    if (isLightBasket()) yield* broughtHere(shopper, [], true);
    // Each request for the full basket contains the store, which moves the basket there.
    else yield* call(fetchBasket, shopper);
  });
}
