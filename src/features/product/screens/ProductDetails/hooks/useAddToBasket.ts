import { useState } from 'react';
import { useStore } from 'react-redux';
import {
  BC_ENABLE_REMOVE_BASKET_INFO_TOASTS,
  SHOPPING_PDP_ADD_TO_BASKET_BUTTON_LOADER_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { outcomeOf } from '@/core/outcomes';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { addBasketItemAction } from '@/features/basket/actions';
import { addedToBasketMessage } from '@/features/basket/components/addedToBasketMessage';
import { newBasketLine } from '@/features/basket/hooks/useChangeBasketQuantity';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import type { RootState } from '@/shell/store/rootReducer';
import { ModulePageType } from '@/tracking/pages';
import type { AddContext } from '../addEvents';
import { addEvents, addRecord } from '../addEvents';
import { usePageHost } from '../pageHost';
import type { OnAddPress } from '../types';
import { useRefreshBasket } from './useRefreshBasket';

export function useAddToBasket(context: AddContext) {
  const { dispatch, getState } = useStore<RootState>();
  const { leave } = usePageHost();
  const refreshBasket = useRefreshBasket(context.product);
  const showsLoader = useFeatureToggle(SHOPPING_PDP_ADD_TO_BASKET_BUTTON_LOADER_ENABLED);
  const [addBasketItemLoading, setLoading] = useState(false);

  const onAddPress: OnAddPress = (product, module, position) => {
    const isOwn = module !== ModulePageType.RecommendationPDP;
    if (showsLoader) setLoading(true);
    const addition = outcomeOf(
      addBasketItemAction({
        item: newBasketLine(product, 1),
        currentRoute: Routes.ProductDetails,
        analytic: addRecord(context, product, isOwn ? undefined : position),
        onAddCallback() {
          refreshBasket();
          // Uses the app's global `navigate`, because the message may still be visible after the page and its `navigation` have
          // been removed.
          const openBasket = () => navigate(Routes.Basket, { screen: Routes.BasketMain });
          if (!getFeatureToggle(BC_ENABLE_REMOVE_BASKET_INFO_TOASTS))
            showFlashMessage(addedToBasketMessage(() => leave(openBasket)));
        },
      }),
    );
    for (const event of addEvents(getState(), context)) dispatch(event);
    void addition.then(() => setLoading(false));
  };

  return { onAddPress, addBasketItemLoading };
}
