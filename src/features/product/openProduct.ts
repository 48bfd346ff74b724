import {
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
  SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { setProductAction, showProductDetailsModalAction } from './actions';
import type { ProductContract, ProductDetailsModalInfo } from './types';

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
  else navigation.navigate(Routes.ProductDetails, { productId: product.id, product, ...info });
}
