import { CONTENT_TYPES, CURRENCY_CODES } from '@/configuration/appConstants';
import { is1PTovakStore } from '@/features/product/productStatusRules';
import { getProductStoreCode } from '@/features/product/productUtils/facts';
import { getProductIdWithoutPrefix } from '@/features/product/productUtils/ids';
import type { BasketItemQuery } from '@/features/search/types';
import { SOURCE_EVENTS } from '@/tracking/events';
import type { BasketLine } from './types';

/** How each product of the basket was found, by product id. */
type QueryLog = Record<string, BasketItemQuery>;

const pricedLine = ({ productId, productDetails }: BasketLine) => ({
  productId: productId ?? '',
  originalPrice: productDetails?.originPrice || '',
  displayPrice: productDetails?.displayPrice || '',
});

function searchContext(entry: BasketItemQuery | undefined) {
  if (!entry) return { sourceEvent: SOURCE_EVENTS.ASSUMED_DIFFERENT_DEVICE };
  const {
    query,
    sourceEvent,
    boostedScore,
    pagename: pageName,
    carouselName,
    algorithm,
    isDiversifyResult,
  } = entry;
  const held = Object.entries({ boostedScore, pageName, carouselName, algorithm, isDiversifyResult }).filter(
    ([, value]) => value !== undefined && value !== null,
  );
  return { query, sourceEvent: sourceEvent ?? '', ...Object.fromEntries(held) };
}

export const addQueryAndSourceEventInBasketItem = (lines: readonly BasketLine[], log: QueryLog) =>
  lines.map((line) => ({
    ...pricedLine(line),
    quantity: line.quantity,
    variantId: line.variantId ?? '',
    ...searchContext(log[line.productId]),
  }));

function attributionRecord(line: BasketLine) {
  const { productDetails: product, price, quantity } = line;
  const variant = product.variants?.[0];
  return {
    ...pricedLine(line),
    sku: (variant?.sku === undefined ? product.sku : variant.sku) ?? '',
    skuCode: product.skuCode ?? '',
    productType: is1PTovakStore(getProductStoreCode(product)) ? '1P' : '3P',
    tovakId: product.tovakId || product.sku,
    variantId: variant?.id ?? '',
    value: price ?? '',
    af_content_type: CONTENT_TYPES.PRODUCT,
    af_currency: CURRENCY_CODES.THB,
    af_price: price ?? '',
    af_quantity: quantity ?? '',
    af_content: JSON.stringify([{ id: getProductIdWithoutPrefix(line.productId), quantity: quantity || 1 }]),
  };
}

export const reduceBasketsDataForAnalyticFromFavouriteList = (lines: readonly BasketLine[]) =>
  lines.map(attributionRecord);

export function removeBasketEventProductFromLocal(log: QueryLog, productId: string): QueryLog {
  const { [productId]: _removed, ...rest } = log;
  return rest;
}
