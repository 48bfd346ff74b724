import { makeVar } from '@apollo/client';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { RootState } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectMultiStoreSelectedStoreCode } from '@/features/location/selectors';
import { StockReservationErrorCodes } from '../constants';
import { selectStoredBasket } from '../selectors';
import type { StockReservation } from '../types';

/**
 * How many unavailable lines the basket screen found at its last check. The screen only shows a message about such lines if
 * there were none before.
 */
export const outOfStockProductsLengthVar = makeVar(0);

export const getReservationDetailedStates = ({ error }: Pick<StockReservation, 'error'>) => ({
  isNoEnoughProducts: error?.code === StockReservationErrorCodes.NO_ENOUGH_PRODUCTS,
  errorMessage: error?.message ?? null,
  isExpiry: error?.code === StockReservationErrorCodes.EXPIRY,
  isValid: !error,
});

/**
 * Returns the products for a stock reservation. Each line is reserved at the chosen store if the product is sold there,
 * otherwise at the store of its first variant.
 */
export function getFormattedReservationProducts(state: RootState) {
  const { id: basketId, items } = selectStoredBasket(state).basket;
  const chosenStore = selectMultiStoreSelectedStoreCode(state);
  const products = items.map(({ productDetails: { id, sku, variants }, quantity }) => {
    const variant = variants?.find(({ storeCode }) => storeCode === chosenStore) ?? variants?.[0];
    return {
      productId: getProductIdWithoutPrefix(id),
      storeCode: variant?.storeCode ?? '',
      quantity,
      tovakId: sku,
      skuId: variant?.sku,
    };
  });
  return { products, accessToken: selectAccountAccessToken(state), basketId };
}
