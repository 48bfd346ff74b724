/*
 * Builds the properties of a page view event from one record. The identifier is computed twice,
 * once for the page shown and once for the place the customer came from, and the two results are
 * merged with product, category and business fields.
 */
import { getProductType } from '@/clients/library/product/productStatusRules';
import { Routes } from '@/navigation/routes';
import { ModulePageType } from './pages';
import { getPageSpmInfo, UNPUBLISHED_PRODUCT } from './spm';
import type { EventProperties, PageAnalytic } from './types';

function productProperties({ productParams, prevLastPage }: PageAnalytic, storeCode: string) {
  // The empty default lets a record without product data give undefined fields instead of
  // throwing.
  const { product, position, quantity } = productParams ?? {};
  const variantId = product?.variants?.[0]?.id;
  return {
    productId: product?.id,
    productVariantId: variantId,
    productSku: product?.sku,
    productType: getProductType(product?.sellerDetails?.shopName),
    productShopId: product?.sellerDetails?.shopId,
    productMarketplaceType: product?.sellerDetails?.marketplaceType,
    productBrand: product?.brand,
    productPosition: position,
    productQuantity: quantity,
    productPrice: product?.displayPrice,
    variantId,
    storeCode,
    refName: prevLastPage,
    indexClicked: position,
    tovakId: product?.tovakId || product?.sku,
  };
}

function clickedPlace(record: PageAnalytic) {
  const isRecommended =
    record.currentPage === Routes.ProductDetails && record.module === ModulePageType.RecommendationList;
  // Passes a changed copy, so the caller's record keeps its `currentPage`. Without this marker
  // `productPage` would leave out the module and position of the tapped product.
  return getPageSpmInfo(
    record.prevLastPage,
    isRecommended ? { ...record, currentPage: UNPUBLISHED_PRODUCT } : record,
    true,
  );
}

export function pageViewProperties(
  record: PageAnalytic,
  { eventType, storeCode }: { eventType: string; storeCode: string },
): EventProperties {
  const page = getPageSpmInfo(record.currentPage, record);
  const click = clickedPlace(record);
  const isPDP = page.pageName === Routes.ProductDetails;
  // Order matters, since a later spread wins: `otherParams` can replace the fields above it,
  // product fields replace those, and `businessParams` replaces everything. When `isPDP` is false,
  // the spread adds no keys.
  return {
    ...page,
    isPDP,
    isCartAdd: (record.productParams?.quantity ?? 0) >= 1,
    eventType,
    isTestEvent: false,
    clickSpmId: click.spmId,
    clickPageName: click.pageName,
    categoryL1: record.categoryParams?.categoryId,
    categoryL2: record.categoryParams?.subCategoryId,
    zipcode: record.zipCode,
    sourceEvent: record.sourceEvent,
    ...record.otherParams,
    ...(isPDP && productProperties(record, storeCode)),
    ...record.businessParams,
  };
}
