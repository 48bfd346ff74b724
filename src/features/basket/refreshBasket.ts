import { BC_ENABLE_BASKET_LIGHT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { calculateBasketAction, getBasketV5Action, getBasketV5PreviewAction } from './actions';
import { showUpdateFailure } from './messages';
import type { Basket, BasketRead } from './types';

export function refreshBasket(read?: BasketRead, isPreviewOnly = false) {
  storeFacade.dispatch(getBasketV5PreviewAction());
  if (isPreviewOnly) return;
  storeFacade.dispatch(
    getFeatureToggle(BC_ENABLE_BASKET_LIGHT) ? calculateBasketAction(read) : getBasketV5Action(read),
  );
}

let updatesAsked = 0;

/** For an update that replaces the whole basket: built on an old record, it would delete the lines added since. */
export function afterGoodRead(update: (basket: Basket) => void) {
  const number = ++updatesAsked;
  refreshBasket({
    onCallback(basket, isFresh) {
      if (isFresh) update(basket);
      // A read that gave way to that of a second tap has not failed.
      else if (number === updatesAsked) showUpdateFailure();
    },
  });
}
