import {
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
  SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { screenInFront } from '@/navigation/navigationRef';
import { openInFront } from '@/navigation/openInFront';
import { type AppParamList, Routes } from '@/navigation/routes';
import { setProductAction, showProductDetailsModalAction } from './actions';
import type { ProductContract, ProductDetailsModalInfo } from './types';

/** Whether products open in the bottom sheet, not on their own screen. A component asks `useOpensInSheet`. */
export const opensInSheet = () =>
  getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED) && !getFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED);

/** After a double tap. Its other parameters may differ. */
function isInFront(productId: string) {
  const front = screenInFront();
  const shown = front?.params as AppParamList[typeof Routes.ProductDetails];
  return front?.name === Routes.ProductDetails && shown?.productId === productId;
}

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
  else if (!isInFront(productId))
    openInFront(Routes.ProductDetails, { productId, ...(product && { product }), ...info });
}
