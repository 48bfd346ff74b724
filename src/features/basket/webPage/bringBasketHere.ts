import { call, select } from 'typed-redux-saga';
import { outcomeOf } from '@/core/outcomes';
import { sleep } from '@/core/sleep';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { bringBasketHereAction } from '../actions';
import { fetchBasket } from '../api';
import { basketChanges } from '../changes';
import { broughtHere, isLightBasket } from '../sagas/heldLines';
import { shopperOf } from '../shopper';

/** How long a page waits at most until the basket has moved. If the service does not answer, the page itself shows an error. */
const PATIENCE_MS = 5000;

/**
 * Moves the basket to this phone's store. Wait for this before a page of the retailer's website loads the basket. Otherwise,
 * the page may show the basket at a colleague's store: the service keeps only the last store that any phone has sent.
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
