import { useStore } from 'react-redux';
import { getBasketV5PreviewAction } from '@/features/basket/actions';
import { promotionRefreshAction } from '@/features/basket/hooks/useChangeBasketQuantity';
import { selectHasDefaultTovakMemberCard } from '@/features/membership/selectors';
import type { ProductContract } from '@/features/product/types';
import { CollectionType } from '@/features/product/types';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import type { RootState } from '@/shell/store/rootReducer';
import { usePageHost } from '../pageHost';

/** Also true before the tabs have a state. */
function isBasketTabChosen(navigation: AppNavigation) {
  const tabs = navigation.getState()?.routes[0]?.state;
  return tabs?.routeNames?.indexOf(Routes.Basket) === tabs?.index;
}

/** Reloads what a change of this product's line makes stale. */
export function useRefreshBasket(product: ProductContract) {
  const { dispatch, getState } = useStore<RootState>();
  const { navigation } = usePageHost();
  return function refreshBasket() {
    if (isBasketTabChosen(navigation)) dispatch(getBasketV5PreviewAction());
    const earnsPoints = product.collections?.some(
      ({ type, promotion }) => promotion && type === CollectionType.QORPOINT_PROMOTION,
    );
    if (earnsPoints && selectHasDefaultTovakMemberCard(getState())) dispatch(promotionRefreshAction());
  };
}
