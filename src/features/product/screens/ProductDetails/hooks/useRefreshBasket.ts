import { useStore } from 'react-redux';
import { promotionRefreshAction } from '@/features/basket/hooks/useChangeBasketQuantity';
import { selectHasDefaultTovakMemberCard } from '@/features/membership/selectors';
import type { ProductContract } from '@/features/product/types';
import { CollectionType } from '@/features/product/types';
import type { RootState } from '@/shell/store/rootReducer';

/**
 * Returns a function that reloads the points promotions, not the basket itself. Call it after the quantity of this product has
 * changed.
 */
export function useRefreshBasket(product: ProductContract) {
  const { dispatch, getState } = useStore<RootState>();
  return function refreshBasket() {
    const earnsPoints = product.collections?.some(
      ({ type, promotion }) => promotion && type === CollectionType.QORPOINT_PROMOTION,
    );
    if (earnsPoints && selectHasDefaultTovakMemberCard(getState())) dispatch(promotionRefreshAction());
  };
}
