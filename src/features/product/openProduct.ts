import { StackActions } from '@react-navigation/native';
import {
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
  SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { navigate, navigationRef } from '@/navigation/navigationRef';
import { type AppParamList, Routes } from '@/navigation/routes';
import { setProductAction, showProductDetailsModalAction } from './actions';
import type { ProductContract, ProductDetailsModalInfo } from './types';

type PageParams = NonNullable<AppParamList[typeof Routes.ProductDetails]>;
type Navigator = { index?: number; routeNames?: string[]; routes: readonly { state?: Navigator }[] };

/** Whether one of the navigators on the way to the screen in front holds the product page. */
const holdsPage = (state?: Navigator): boolean =>
  !!state &&
  (!!state.routeNames?.includes(Routes.ProductDetails) || holdsPage(state.routes[state.index ?? 0]?.state));

/** A product page that is open already stays below the new one. */
function pushPage(params: PageParams) {
  const isPushable = navigationRef.isReady() && holdsPage(navigationRef.getRootState());
  if (!isPushable) return navigate(Routes.ProductDetails, params);
  const front = navigationRef.getCurrentRoute();
  const isDoubleTap =
    front?.name === Routes.ProductDetails && (front.params as typeof params)?.productId === params.productId;
  if (!isDoubleTap) navigationRef.dispatch(StackActions.push(Routes.ProductDetails, params));
}

/** Whether products open in the bottom sheet, not on their own screen. A component asks `useOpensInSheet`. */
export const opensInSheet = () =>
  getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED) && !getFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED);

type Opening = {
  id: string;
  /** The record of a list, which the page shows until it has loaded its own. */
  product?: ProductContract;
  info?: ProductDetailsModalInfo;
};

/** The way to a product from anywhere, in the sheet or on its screen. One step back gives what lay below. */
export function openProduct({ id: productId, product, info }: Opening) {
  if (product && !getFeatureToggle(SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED))
    storeFacade.dispatch(setProductAction(product));
  if (opensInSheet()) storeFacade.dispatch(showProductDetailsModalAction({ productId, info }));
  else pushPage({ productId, ...(product && { product }), ...info });
}
