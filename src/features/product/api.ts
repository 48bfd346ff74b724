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
  /** Absent where no store delivers. */
  storeCodes?: string[];
  isSameDayAllowedForStore: boolean;
  isExpressDeliveryStore?: boolean;
};

/** Nothing when the service doesn't know the id. */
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

/** Starts to load the promotions that these products' cards show. */
export function requestComplexPromotions(products: readonly { sku?: string }[] = []) {
  if (products.length === 0 || !getFeatureToggle(LOYALTY_COMPLEX_PROMOTION_ENABLED)) return;
  storeFacade.dispatch(getComplexPromotionAction({ productIds: products.map(({ sku }) => sku ?? '') }));
}

/** In the order of the reply, not of the ids. Fails when the reply holds no list. */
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
