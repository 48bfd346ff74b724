import { useRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { findPreviewBasketItemByVariantOrProductId } from '@/features/basket/basketUtils/finders';
import { useChangeBasketQuantity } from '@/features/basket/hooks/useChangeBasketQuantity';
import { selectBasketPreview } from '@/features/basket/selectors';
import { selectProductsQuantityLimitList } from '@/features/product/selectors';
import type { ProductContract } from '@/features/product/types';
import { Routes } from '@/navigation/routes';

const QUIET_MS = 1000;

/** A quantity that the basket has not confirmed. It has a timer until it is sent. */
type Draft = { quantity: number; timer?: ReturnType<typeof setTimeout> };

// By product and outside the rows: a list hands a row to another product, and the change must still go out.
const drafts = new Map<string, Draft>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function setDraft(id: string, draft?: Draft) {
  clearTimeout(drafts.get(id)?.timer);
  if (draft) drafts.set(id, draft);
  else drafts.delete(id);
  for (const listener of listeners) listener();
}

export const selectLineOf = (state: RootState, productId: string) =>
  findPreviewBasketItemByVariantOrProductId(selectBasketPreview(state), undefined, productId);

const isStockLimited = (state: RootState, id: string) =>
  selectProductsQuantityLimitList(state).list.some(
    ({ productId, limitStockExceed }) => productId === id && limitStockExceed,
  );

/** A burst of changes reaches the basket as one, a second after the last. */
export function useRowQuantity(product: ProductContract, index: number, refreshPromotion: boolean) {
  const id = getProductIdWithoutPrefix(product.id);
  const store = useStore<RootState>();
  const line = useAppSelector((state) => selectLineOf(state, id), shallowEqual);
  const inBasket = line?.quantity ?? 0;
  const draft = useSyncExternalStore(subscribe, () => drafts.get(id));
  const analytic = { refName: Routes.Loyalty, pageName: useRoute().name };
  const basket = useChangeBasketQuantity(
    line && { ...line, productDetails: product },
    index,
    analytic,
    refreshPromotion,
    () => {
      if (!drafts.get(id)?.timer) setDraft(id);
    },
  );

  function change(quantity: number, isTyped = false) {
    // A field that is left as it was is no change.
    if (quantity === (drafts.get(id)?.quantity ?? inBasket)) return;
    if (isStockLimited(store.getState(), id)) return;
    function send() {
      setDraft(id, { quantity });
      if (inBasket > 0) basket.updateProductQuantity(quantity, isTyped);
      else basket.addProductToBasket(quantity, product);
    }
    setDraft(id, { quantity, timer: setTimeout(send, QUIET_MS) });
  }

  return {
    inBasket,
    shown: draft?.quantity ?? inBasket,
    isWaiting: !!draft,
    isPending: !!draft && !draft.timer,
    change,
  };
}
