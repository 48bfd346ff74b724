import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { TIMEOUT_500_DELAY } from '@/configuration/constants/timing';
import { useDebounce } from '@/configuration/utilities/useDebounce';
import { useAppSelector } from '@/core/storeHooks';
import type { OnQuantityChange } from '@/design/components/IncrementInput/useQuantityText';
import { changeBasketItemQuantityAction } from '@/features/basket/actions';
import { findPreviewBasketItemByVariantOrProductId } from '@/features/basket/basketUtils/finders';
import { quantityChangeEvent } from '@/features/basket/hooks/quantityEvents';
import { showBasketMessage } from '@/features/basket/messages';
import { selectBasketPreview } from '@/features/basket/selectors';
import { readBasketPreview } from '@/features/basket/storedBasket';
import type { ProductContract } from '@/features/product/types';
import { translator } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import type { RootState } from '@/shell/store/rootReducer';
import { trackEventAction } from '@/tracking/actions';
import { useLocalAnalyticEvent } from '@/tracking/useLocalAnalyticEvent';
import { currentOrderLimit } from './useOrderLimit';
import { useRefreshBasket } from './useRefreshBasket';

type Change = { quantity: number; previous: number; isTyped: boolean; isHeld: boolean };

const selectLine = (state: RootState, productId: string) =>
  findPreviewBasketItemByVariantOrProductId(selectBasketPreview(state), undefined, productId);

/** The quantity that the page shows: the customer's latest choice until the basket has answered, then the basket's. */
export function usePageQuantity(product: ProductContract) {
  const { dispatch, getState } = useStore<RootState>();
  const { updateBasketLocalEvent } = useLocalAnalyticEvent();
  const refreshBasket = useRefreshBasket(product);
  const inBasket = useAppSelector((state) => selectLine(state, product.id)?.quantity);
  const [chosen, setChosen] = useState<Change>();
  const [sending, setSending] = useState<Change>();
  // The preview may be written a moment after an add was confirmed.
  const [awaitsLine, setAwaitsLine] = useState(false);
  if (awaitsLine && inBasket) setAwaitsLine(false);

  const quantity = (chosen?.quantity ?? inBasket ?? Number(awaitsLine)) || undefined;
  const maxProductCount = product.variants?.[0]?.inventoryQuantity || product.totalInventory || 1;

  function settle(change: Change) {
    const unlessNewer = (current?: Change) => (current === change ? undefined : current);
    setChosen(unlessNewer);
    setSending(unlessNewer);
  }

  function valueChange(change: Change) {
    const item = selectLine(getState(), product.id);
    if (!item) return settle(change);
    if (change.quantity === 0) updateBasketLocalEvent(item.productId);
    const changed = pageQuantityEvent(product, change);
    setSending(change);
    dispatch(
      changeBasketItemQuantityAction({
        item,
        quantity: change.quantity,
        withBasketPreview: true,
        hideFlashMessage: false,
        onLimitErrorCallback() {
          // A field that is still being edited would keep the refused quantity.
          Keyboard.dismiss();
          showBasketMessage('danger', translator.t('basket.message.orderQuantityLimitExceeded'));
        },
        onFinally() {
          refreshBasket();
          settle(change);
          dispatch(changed);
        },
      }),
    );
  }
  const [sendSoon, cancelWaiting] = useDebounce({ delay_ms: TIMEOUT_500_DELAY, fn: valueChange });

  const onProductCountChange: OnQuantityChange = (value, isTyped, isHeld = false, showLimit) => {
    // The field reports its value again when it is left.
    if (value === quantity) return;
    const { maxQuantityAllowed = Infinity } = currentOrderLimit(getState(), product) ?? {};
    const most = Math.min(maxProductCount, maxQuantityAllowed);
    if (value > most) showLimit?.();
    // A burst is one change, which began at what the page showed before it.
    const previous = (chosen === sending ? undefined : chosen?.previous) ?? quantity ?? 1;
    const change = { quantity: Math.min(value, most), previous, isTyped, isHeld };
    setChosen(change);
    if (value > 0) return sendSoon(change);
    // A change that still waits would bring the product back.
    cancelWaiting();
    setAwaitsLine(false);
    valueChange(change);
  };

  return {
    quantity,
    maxProductCount,
    quantityCounterDisabled: !!sending,
    onProductCountChange,
    showAsAdded: () => setAwaitsLine(true),
  };
}

function pageQuantityEvent(product: ProductContract, { quantity, previous, ...by }: Change) {
  const place = { route: { name: Routes.ProductDetails }, analytic: {} };
  const line = { productId: product.id, variantId: '', quantity: previous, productDetails: product };
  const { name, dict } = quantityChangeEvent(place, line, quantity, by).payload;
  return trackEventAction({
    name,
    dict: { ...dict, itemsCount: dict?.itemsCount || readBasketPreview().length },
  });
}
