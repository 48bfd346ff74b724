import { CONTENT_TYPES, CURRENCY_CODES } from '@/configuration/constants/values';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { BasketLine, ChangeableLine } from '@/features/basket/types';
import type { BasketItemQuery } from '@/features/search/types';
import { productAnalytics } from '@/tracking/productAnalytics';
import { SOURCE_EVENTS } from './events';

/** How the customer found each product in the basket, by product id. */
type QueryLog = Record<string, BasketItemQuery>;

const pricedLine = ({ productId, productDetails }: ChangeableLine) => ({
  productId: productId ?? '',
  originalPrice: productDetails?.originPrice || '',
  displayPrice: productDetails?.displayPrice || '',
});

export const reduceBasketItemsDataForAnalytic = (lines: readonly ChangeableLine[]) =>
  lines.map((line) => ({
    ...pricedLine(line),
    productTitle: line.productDetails?.title || '',
    variantId: line.variantId || '',
    quantity: line.quantity || '',
  }));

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
  return {
    ...productAnalytics(product),
    ...pricedLine(line),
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

const joined = (read: (line: BasketLine) => unknown) => (lines: readonly BasketLine[]) =>
  lines.map(read).join(',');

export const basketVariantIdItemEvents = joined((line) => line.variantId);
export const basketItemQuantityEvents = joined((line) => line.quantity);
export const basketItemProductIdEvents = joined((line) => line.productId);
export const basketItemPriceEvents = joined((line) => line.price);
export const basketItemProductTypeEvents = joined((line) => line.productDetails?.productType);
export const basketItemSkuCodeEvents = joined((line) => line.productDetails?.skuCode);

export const basketItemEventsForPaymentOrCheckout = (lines: readonly BasketLine[]) => ({
  item_product_ids: basketItemProductIdEvents(lines),
  item_quantities: basketItemQuantityEvents(lines),
  item_prices: basketItemPriceEvents(lines),
  item_product_types: basketItemProductTypeEvents(lines),
  item_sku_codes: basketItemSkuCodeEvents(lines),
});
