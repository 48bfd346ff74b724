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

// These names must begin with "use". Otherwise, the React Compiler does not recognise the hooks, and caches their results.
export const useBasket = () => useAppSelector(selectStoredBasket);
export const useBasketPreview = () => useAppSelector(selectBasketPreview);
