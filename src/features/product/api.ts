import { appSdkClient } from '@/clients/library/appSdkClient';
import { queryLookUp, required } from '@/clients/library/request';
import { apolloClient } from '@/clients/registry';
import {
  LOYALTY_COMPLEX_PROMOTION_ENABLED,
  LOYALTY_PRODUCT_PDP_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { selectMultiStoreSelectedStoreSameDay } from '@/features/location/selectors';
import { getComplexPromotionAction } from '@/features/loyalty/actions';
import { currentLanguage } from '@/localisation/translator';
import { GET_PAYMENT_INSTALLMENT_PLAN } from './documents/installments';
import { formatProduct, formatProductsList } from './productUtils/formatProduct';
import type { BankInstallmentPlans } from './types';

type ProductRequest = {
  productId: string;
  /** Undefined if no store delivers to the customer. */
  storeCodes?: string[];
  isSameDayAllowedForStore: boolean;
  isExpressDeliveryStore?: boolean;
};

/** Returns undefined if the service does not know the product. */
export async function getProduct({
  productId,
  storeCodes,
  isSameDayAllowedForStore,
  isExpressDeliveryStore,
}: ProductRequest) {
  const product = await appSdkClient.shop.product.getProductV2(
    productId,
    storeCodes,
    currentLanguage(),
    undefined,
    undefined,
    undefined,
    undefined,
    getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED),
    isSameDayAllowedForStore,
    getFeatureToggle(LOYALTY_PRODUCT_PDP_ENABLED),
    undefined,
    undefined,
    isExpressDeliveryStore,
  );
  return product ? formatProduct(product) : undefined;
}

/** Starts to load the promotions that are shown on the cards of these products. */
export function requestComplexPromotions(products: readonly { sku?: string }[] = []) {
  if (products.length === 0 || !getFeatureToggle(LOYALTY_COMPLEX_PROMOTION_ENABLED)) return;
  storeFacade.dispatch(getComplexPromotionAction({ productIds: products.map(({ sku }) => sku ?? '') }));
}

/**
 * Returns the products in the order of the reply, which may differ from the order of `ids`. Throws if the reply contains no
 * list.
 */
export async function getProductsByIdsV2(ids: string[], storeCodes: string[], isExpressMode?: boolean) {
  const state = storeFacade.getState();
  const isSameDayAllowedForStore = !!state && selectMultiStoreSelectedStoreSameDay(state);
  const reply = await appSdkClient.shop.product.getProductListV2(
    ids,
    storeCodes,
    currentLanguage(),
    undefined,
    undefined,
    undefined,
    undefined,
    getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED),
    isSameDayAllowedForStore,
    undefined,
    getFeatureToggle(LOYALTY_PRODUCT_PDP_ENABLED),
    undefined,
    isExpressMode,
  );
  const products = formatProductsList(required(reply));
  requestComplexPromotions(products);
  return products;
}

export async function getInstallmentPlans() {
  const data = await queryLookUp<{ paymentInstallmentPlan: BankInstallmentPlans[] | null }>(
    apolloClient,
    GET_PAYMENT_INSTALLMENT_PLAN,
  );
  return (data?.paymentInstallmentPlan ?? []).filter(({ plans }) => plans);
}
