import { MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { selectProductsQuantityLimitList } from '@/features/product/selectors';
import type { ProductContract } from '@/features/product/types';

/**
 * Returns the maximum quantity of a product per order. The app knows this limit only after the basket service has refused a
 * larger quantity.
 */
function selectOrderLimit(state: RootState, { id }: ProductContract, isEnabled: boolean) {
  const key = getProductIdWithoutPrefix(id);
  const limit = selectProductsQuantityLimitList(state).list.find(({ productId }) => productId === key);
  return isEnabled && limit?.maxQuantityAllowed ? limit : undefined;
}

export function useOrderLimit(product: ProductContract) {
  const isEnabled = useFeatureToggle(MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED);
  return useAppSelector((state) => selectOrderLimit(state, product, isEnabled));
}

/**
 * Reads the limit from the Redux store. Use this function in event handlers, because the limit may have changed since the last
 * render.
 */
export const currentOrderLimit = (state: RootState, product: ProductContract) =>
  selectOrderLimit(state, product, getFeatureToggle(MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED));
