import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { RootState } from '@/core/storeHooks';
import { selectMultiStoreError, selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { ZipcodeError } from '@/features/location/types';

const sheet = (state: RootState) => state.product.current.productDetailsModal;

export const selectProductList = (state: RootState) => state.product.data;
export const selectProductCurrent = (state: RootState) => state.product.current;

export const selectProductDetailsModalVisible = (state: RootState) => sheet(state).visible;
export const selectProductDetailsModalInfo = (state: RootState) => sheet(state).info;
export const selectProductDetailsModalProductIdsStack = (state: RootState) => sheet(state).productIdsStack;
export const selectProductDetailsModalLatestProducts = (state: RootState) => sheet(state).latestProducts;
export const selectProductDetailsModalCurrentProductId = (state: RootState) =>
  sheet(state).productIdsStack.at(0);

/** Returns one of the recently opened products. `productId` works with and without its prefix. */
export const selectLatestProduct = (state: RootState, productId?: string) =>
  productId
    ? selectProductDetailsModalLatestProducts(state).find(
        ({ id }) => getProductIdWithoutPrefix(id) === getProductIdWithoutPrefix(productId),
      )
    : undefined;
export const selectProductDetailsModalCurrentProduct = (state: RootState) =>
  selectLatestProduct(state, selectProductDetailsModalCurrentProductId(state));

export const selectOldProductDetailsModalVisible = (state: RootState) =>
  state.product.current.oldProductDetailsModal.visible;
export const selectPreviousRouteProductDetailsModal = (state: RootState) =>
  state.product.prevRoute.previousScreenName;
export const selectProductsQuantityLimitList = (state: RootState) => state.product.productsQuantityLimitList;
export const selectInstallmentPlans = (state: RootState) => state.product.installment.plansList;
export const selectInstallmentPlansLoading = (state: RootState) => state.product.installment.loading;

/** The stores that deliver to the customer, for requests about products. Undefined if no store delivers. */
export const selectServingStoreCodes = (state: RootState) =>
  selectMultiStoreError(state) === ZipcodeError.OUT_OFF_AREA_ERROR
    ? undefined
    : selectMultiStoreStoreCodes(state);
