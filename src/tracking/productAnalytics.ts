/*
 * Reduces a product, which may be incomplete, to the flat fields used in analytics.
 */
import { getProductStoreCode, is1PTovakStore } from '@/clients/library/product/productStatusRules';
import { PRODUCT_TYPE_1P, PRODUCT_TYPE_3P } from '@/configuration/constants/values';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { ProductContract } from '@/features/product/types';

/**
 * An empty result also becomes null, not only a missing one.
 */
export const removeProductIdPrefix = (id?: string | null) => getProductIdWithoutPrefix(id) || null;

/**
 * Only an undefined variant SKU falls back to the product's SKU; a null one is reported as an
 * empty string.
 */
export function productAnalytics(product: Partial<ProductContract>) {
  const variant = product.variants?.[0];
  return {
    productId: removeProductIdPrefix(product.id),
    sku: (variant?.sku === undefined ? product.sku : variant.sku) ?? '',
    skuCode: product.skuCode ?? '',
    productType: is1PTovakStore(getProductStoreCode(product)) ? PRODUCT_TYPE_1P : PRODUCT_TYPE_3P,
    tovakId: product.tovakId || product.sku,
    variantId: variant?.id ?? '',
  };
}
