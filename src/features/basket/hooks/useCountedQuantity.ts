import { shallowEqual } from 'react-redux';
import type { Outcome } from '@/core/outcomes';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { findPreviewBasketItemByVariantOrProductId } from '../basketUtils/finders';
import { basketChanges } from '../changes';
import { selectBasketPreview, selectIsPreviewAwaited } from '../selectors';

export const selectPreviewLine = (state: RootState, productId: string) =>
  findPreviewBasketItemByVariantOrProductId(selectBasketPreview(state), undefined, productId);

/** What a counter shows: the customer's latest choice until the basket has answered, then the basket's quantity. */
export function useCountedQuantity(productId: string) {
  const id = getProductIdWithoutPrefix(productId);
  const line = useAppSelector((state) => selectPreviewLine(state, id), shallowEqual);
  const chosen = basketChanges.useChosen(id);
  const inBasket = line?.quantity ?? 0;
  const isSent = basketChanges.useIsSent(id);
  const isAwaited = useAppSelector(selectIsPreviewAwaited);

  /** A burst of changes reaches the basket as one, but a removal at once. A field that is left as it was is no change. */
  function choose(quantity: number, send: () => Promise<Outcome>, quietMs?: number) {
    if (quantity === (basketChanges.chosen(id) ?? inBasket)) return;
    void basketChanges.choose(id, quantity, send, quantity === 0 ? 0 : quietMs);
  }

  return {
    line,
    inBasket,
    shown: chosen ?? inBasket,
    isWaiting: chosen !== undefined,
    /** A plus would count from what may have changed. An add reads it first. */
    isResting: isSent || (isAwaited && inBasket > 0),
    choose,
  };
}
