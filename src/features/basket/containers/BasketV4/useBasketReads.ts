import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useHasArrived } from '@/navigation/hooks/useHasArrived';
import { setBasketFreshAction } from '../../actions';
import { hurryPendingChanges } from '../../pendingChanges';
import { refreshBasket } from '../../refreshBasket';
import { selectIsBasketFresh } from '../../selectors';
import { readBasket, useBasketPreview } from '../../storedBasket';
import type { BasketProduct } from '../../types';

/**
 * Reads the basket at each focus. `isCurrent` holds only while the screen is in front with a record that was read
 * since: an older one may have been emptied on the device alone, and must not be sent back to the service.
 */
export function useBasketReads(isSignedIn: boolean) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const hasArrived = useHasArrived();
  const isFresh = useAppSelector(selectIsBasketFresh);
  const [visit, setVisit] = useState<'reading' | 'read'>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has another basket
  useEffect(() => {
    if (!hasArrived) return;
    dispatch(setBasketFreshAction(false));
    setVisit('reading');
    refreshBasket({ onCallback: () => setVisit((current) => current && 'read') });
    return () => {
      setVisit(undefined);
      hurryPendingChanges()();
      refreshBasket(undefined, true);
    };
  }, [dispatch, hasArrived, isSignedIn]);

  const isCurrent = visit !== undefined && isFresh;
  useFollowingPreview(isCurrent);
  return {
    isCurrent,
    isUnread: isSignedIn && isFocused && visit !== 'read' && !isCurrent,
    hasFailed: isSignedIn && !isFresh,
  };
}

const contentOf = (products: readonly BasketProduct[]) =>
  products
    .map(({ id, quantitySetByUser }) => `${getProductIdWithoutPrefix(id)}:${quantitySetByUser}`)
    .sort()
    .join();

const selectIsBusy = ({ app, product }: RootState) => app.basketLoading || product.data.priceLoading;

/** A recommendation's card or the product sheet changes only the preview, while the basket stays in front. */
function useFollowingPreview(isCurrent: boolean) {
  const isBusy = useAppSelector(selectIsBusy);
  const content = contentOf(useBasketPreview());
  const compared = useRef<string>(null);

  useEffect(() => {
    if (!isCurrent || isBusy || compared.current === content) return;
    compared.current = content;
    const { items, mappedUnavailableItems } = readBasket().basket;
    const held = [...items, ...mappedUnavailableItems].map(({ productDetails }) => productDetails);
    if (contentOf(held) !== content) refreshBasket();
  }, [isCurrent, isBusy, content]);
}
