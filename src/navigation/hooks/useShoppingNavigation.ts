import { useDispatch } from 'react-redux';
import { sleep } from '@/configuration/utilities/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { selectAppPreviousRoute } from '@/features/app/selectors';
import { setPreviousProductIdAction } from '@/features/product/actions';
import { popScreen } from '../popScreen';
import { Routes } from '../routes';
import type { AppNavigation } from '../types';

export const BAR_HIDING_TIME = 10;

/** `navigation` is that of the screen whose header is pressed. */
export function useShoppingNavigation(navigation: AppNavigation) {
  const dispatch = useDispatch();
  const previousRoute = useAppSelector(selectAppPreviousRoute);
  const previousProductId = useAppSelector((state) => state.product.current.previousProductId);

  /** A content page below hides the tab bar: hidden first, it does not flash on the way back. */
  async function pop() {
    if (previousRoute === Routes.FlexiPage) {
      dispatch(setTabNavigationBarHidden(true));
      await sleep(BAR_HIDING_TIME);
    }
    popScreen(navigation);
  }

  function onPressHeaderLeft() {
    // The basket hides the tab bar too.
    const landsOn = previousRoute ? !previousProductId && previousRoute : getNextBasketRoute(navigation);
    if (landsOn !== Routes.BasketMain) return stepBack();
    dispatch(setTabNavigationBarHidden(true));
    sleep(BAR_HIDING_TIME).then(stepBack);
  }

  function stepBack() {
    if (previousRoute && previousProductId) {
      navigation.push(Routes.ProductDetails, { productId: previousProductId });
      dispatch(setPreviousProductIdAction());
    } else if (previousRoute && previousRoute !== Routes.FlexiPage) {
      navigation.navigate(previousRoute);
    } else {
      pop();
    }
  }

  return { previousRoute, onPressHeaderLeft, pop };
}

/** The screen below the top one, where this stack is the basket's. */
function getNextBasketRoute(navigation: AppNavigation) {
  const { routes, index } = navigation.getState();
  return routes[0]?.name === Routes.BasketMain ? routes[index - 1]?.name : undefined;
}
