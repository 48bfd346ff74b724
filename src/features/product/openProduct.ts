import {
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
  SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { storeFacade } from '@/core/storeFacade';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { goBack, hasLeftExpress, navigate, screenInFront } from '@/navigation/navigationRef';
import { type AppParamList, Routes } from '@/navigation/routes';
import {
  coverProductDetailsModalAction,
  hideProductDetailsModalAction,
  setProductAction,
  showProductDetailsModalAction,
} from './actions';
import { selectProductDetailsModalCurrentProductId, selectProductDetailsModalVisible } from './selectors';
import type { ProductContract, ProductDetailsModalInfo } from './types';

/** Whether products open in the bottom sheet, not on their own screen. A component asks `useOpensInSheet`. */
export const opensInSheet = () =>
  getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED) && !getFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED);

/** Whether its page is the screen in front, as after a double tap. Its other parameters may differ. */
function isInFront(productId: string) {
  const front = screenInFront();
  const shown = front?.params as AppParamList[typeof Routes.ProductDetails];
  return front?.name === Routes.ProductDetails && isSameId(shown?.productId, productId);
}

const isSameId = (one: string | undefined, other: string) =>
  one !== undefined && getProductIdWithoutPrefix(one) === getProductIdWithoutPrefix(other);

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
  // A link's product over the express shop gets a page: what opens from it is regular too, and lies above that shop.
  if (opensInSheet() && !hasLeftExpress())
    storeFacade.dispatch(showProductDetailsModalAction({ productId, info }));
  else if (!isInFront(productId))
    navigate(Routes.ProductDetails, { productId, ...(product && { product }), ...info });
}

/**
 * An open sheet gives way to the page that is opened next, and is back with the way back. It would do so by itself, but take
 * along what is said before.
 */
export function coverSheet() {
  const state = storeFacade.getState();
  if (state && selectProductDetailsModalVisible(state))
    storeFacade.dispatch(coverProductDetailsModalAction({ under: screenInFront()?.key }));
}

/** Closes a product that the service does not know, and says why; nothing when the customer has left it. */
export function leaveUnknownProduct(productId: string) {
  const state = storeFacade.getState();
  const isInSheet = !!state && selectProductDetailsModalVisible(state);
  const isShown = isInSheet
    ? isSameId(selectProductDetailsModalCurrentProductId(state), productId)
    : isInFront(productId);
  if (!isShown) return false;
  if (isInSheet) storeFacade.dispatch(hideProductDetailsModalAction());
  else goBack();
  showText('info', 'product.message.notAvailableProduct');
  return true;
}
