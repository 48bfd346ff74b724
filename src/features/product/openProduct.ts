import { StackActions } from '@react-navigation/native';
import {
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
  SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { navigationRef } from '@/navigation/navigationRef';
import { type AppParamList, Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { setProductAction, showProductDetailsModalAction } from './actions';
import type { ProductContract, ProductDetailsModalInfo } from './types';

type PageParams = NonNullable<AppParamList[typeof Routes.ProductDetails]>;
type Navigator = { index?: number; routeNames?: string[]; routes: readonly { state?: Navigator }[] };

/** Whether one of the navigators on the way to the screen in front holds the product page. */
const holdsPage = (state?: Navigator): boolean =>
  !!state &&
  (!!state.routeNames?.includes(Routes.ProductDetails) || holdsPage(state.routes[state.index ?? 0]?.state));

/** A product page that is open already stays below the new one. */
function pushPage(navigation: Pick<AppNavigation, 'navigate'>, params: PageParams) {
  const isPushable = navigationRef.isReady() && holdsPage(navigationRef.getRootState());
  if (!isPushable) return navigation.navigate(Routes.ProductDetails, params);
  const front = navigationRef.getCurrentRoute();
  const isDoubleTap =
    front?.name === Routes.ProductDetails && (front.params as typeof params)?.productId === params.productId;
  if (!isDoubleTap) navigationRef.dispatch(StackActions.push(Routes.ProductDetails, params));
}

/** Opens a listed product in the sheet or on its screen, which shows this record until it has loaded its own. */
export function openProduct(
  navigation: Pick<AppNavigation, 'navigate'>,
  product: ProductContract,
  info: ProductDetailsModalInfo,
) {
  if (!getFeatureToggle(SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED))
    storeFacade.dispatch(setProductAction(product));
  if (getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED) && !getFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED))
    storeFacade.dispatch(showProductDetailsModalAction({ productId: product.id, info }));
  else pushPage(navigation, { productId: product.id, product, ...info });
}
