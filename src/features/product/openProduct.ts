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

/** Whether products open in the bottom sheet, not on their own screen. In components, use `useOpensInSheet`. */
export const opensInSheet = () =>
  getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED) && !getFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED);

/**
 * Whether the product's screen is already visible, such as after a double tap. Only the id is compared, not the other
 * parameters.
 */
function isInFront(productId: string) {
  const front = screenInFront();
  const shown = front?.params as AppParamList[typeof Routes.ProductDetails];
  return front?.name === Routes.ProductDetails && isSameId(shown?.productId, productId);
}

const isSameId = (one: string | undefined, other: string) =>
  one !== undefined && getProductIdWithoutPrefix(one) === getProductIdWithoutPrefix(other);

type Opening = {
  id: string;
  /**
   * The product data that the previous screen already has. The product page shows these data until the complete product has
   * loaded.
   */
  product?: ProductContract;
  info?: ProductDetailsModalInfo;
};

/**
 * Opens a product from anywhere in the app, in the sheet or on its own screen. Going back returns to the previous screen or
 * product.
 */
export function openProduct({ id: productId, product, info }: Opening) {
  if (product && !getFeatureToggle(SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED))
    storeFacade.dispatch(setProductAction(product));
  // If a link opens a regular product while the express shop is visible, the product gets its own screen instead of the sheet.
  // This screen, and all screens that open from it, are not in express mode.
  if (opensInSheet() && !hasLeftExpress())
    storeFacade.dispatch(showProductDetailsModalAction({ productId, info }));
  else if (!isInFront(productId))
    navigate(Routes.ProductDetails, { productId, ...(product && { product }), ...info });
}

/**
 * Hides an open product sheet before another screen opens. The sheet reopens when the customer goes back. Show messages for the
 * other screen only after this call, because a message in the sheet disappears with the sheet.
 */
export function coverSheet() {
  const state = storeFacade.getState();
  if (state && selectProductDetailsModalVisible(state))
    storeFacade.dispatch(coverProductDetailsModalAction({ under: screenInFront()?.key }));
}

/**
 * Closes the page of a product that the service does not know, and shows a message. Returns false, and does nothing, if the
 * customer has already left the page.
 */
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
