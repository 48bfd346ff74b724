import { call, put, select } from 'typed-redux-saga';
import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { INVENTORY_QUANTITY_ENABLED_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { ownValue } from '@/core/ownValue';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectMultiStoreError } from '@/features/location/selectors';
import { ZipcodeError } from '@/features/location/types';
import { getProductsByIdsV2 } from '@/features/product/api';
import type { ProductContract } from '@/features/product/types';
import { setMultiListSearchResultAction, setProductSearchResultAction } from '../actions';
import { filterPromotionBanners } from '../promotionCollections';
import { selectEffectiveStores, selectSearchData } from '../selectors';
import type { SearchDocument, SearchHit, SearchResponse } from '../types';

export const markedLoading = (hits: SearchHit[], isAdditionalProductInfoLoading: boolean) =>
  hits.map((hit) => ({ ...hit, document: { ...hit.document, isAdditionalProductInfoLoading } }));

/**
 * Updates a search document with the current data of its product. A price of 0 means that the service sent no price, but a
 * stock of 0 is a real value.
 */
function refreshed(document: SearchDocument, product?: ProductContract): SearchDocument {
  const variant = product?.variants?.[0];
  const stock = getFeatureToggle(INVENTORY_QUANTITY_ENABLED_FLAG) ? variant?.inventoryQuantity : undefined;
  return {
    ...document,
    isAdditionalProductInfoLoading: false,
    originalPrice: Number(variant?.compareAtPrice) || document.originalPrice,
    displayPrice: Number(variant?.price) || document.displayPrice,
    inventoryQuantity: Number(stock ?? document.inventoryQuantity ?? 0),
    promotions: filterPromotionBanners(product?.collections ?? []),
    product,
  };
}

/**
 * Adds the current prices, stock and product data to the stored hits. `query` is set if the hits were loaded in advance for a
 * shopping list, which has one tab for each keyword.
 */
export function* getAddtionalProductInfo(hits: SearchHit[], list: 'hits' | 'curatedHits', query?: string) {
  if (hits.length === 0) return;
  const isOutOfArea = (yield* select(selectMultiStoreError)) === ZipcodeError.OUT_OFF_AREA_ERROR;
  const products = yield* call(
    getProductsByIdsV2,
    hits.map(({ document }) => PRODUCT_ID_PREFIX + document.productId),
    isOutOfArea ? [] : yield* select(selectEffectiveStores),
    yield* select(selectIsExpressMode),
  );
  const productOf = new Map(products.map((product) => [getProductIdWithoutPrefix(product.id), product]));
  const documentOf = new Map(
    hits.map(({ document }) => [
      document.productId,
      refreshed(document, productOf.get(String(document.productId))),
    ]),
  );
  const merged = (reply: SearchResponse): SearchResponse => ({
    ...reply,
    [list]: reply[list]?.map((hit) => {
      const document = documentOf.get(hit.document.productId);
      return document ? { ...hit, document } : hit;
    }),
  });

  const { result, multiListSearchResult } = yield* select(selectSearchData);
  const kept = ownValue(multiListSearchResult, query);
  if (kept && query) yield* put(setMultiListSearchResultAction({ query, result: merged(kept) }));
  // Updates the visible list, unless the hits belong to a tab that is not open.
  if (result && (query === undefined || result.keyword === query))
    yield* put(setProductSearchResultAction(merged(result)));
}
