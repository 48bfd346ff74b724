import { storeFacade } from '@/core/storeFacade';
import { useAppSelector } from '@/core/storeHooks';
import { defaultBasket } from './defaultBasket';
import { selectBasketPreview, selectStoredBasket } from './selectors';

export function readBasket() {
  const state = storeFacade.getState();
  return state ? selectStoredBasket(state) : defaultBasket;
}

export function readBasketPreview() {
  const state = storeFacade.getState();
  return state ? selectBasketPreview(state) : [];
}

// The React Compiler knows a hook only by a name that begins with "use"; it would cache any other call.
export const useBasket = () => useAppSelector(selectStoredBasket);
export const useBasketPreview = () => useAppSelector(selectBasketPreview);
