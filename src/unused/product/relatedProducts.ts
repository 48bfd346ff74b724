// Unused. Instead, `getPDPRecommendationV2Action` loads the recommendations for the product page.
import { createAction } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { appSdkClient } from '@/clients/library/appSdkClient';
import { GET_RELATED_PRODUCTS } from '@/clients/library/recommendations/documents';
import type { RelatedProduct } from '@/clients/library/recommendations/Recommendations';
import { queryData } from '@/clients/library/request';
import { apolloClient } from '@/clients/registry';
import { DIRECT_RECOMMENDATIONS_API_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { onLatest } from '@/core/watchers';
import {
  setLoadingRecommendedProductListAction,
  setRecommendedProductListAction,
} from '@/features/product/actions';
import { getProductsByIdsV2 } from '@/features/product/api';
import { getRecommendationPieceResult } from '@/features/product/productUtils/recommendations';
import { selectServingStoreCodes } from '@/features/product/selectors';
import { trackError } from '@/tracking/trackError';

export const getRecommendedProductListAction = createAction<{ productId: string }>(
  'GET_RECOMMENDED_PRODUCT_LIST',
);

async function getRelatedProducts(bareId: string): Promise<RelatedProduct[] | null | undefined> {
  if (getFeatureToggle(DIRECT_RECOMMENDATIONS_API_ENABLED))
    return (await appSdkClient.shop.recommendations.getDirectRecommendedProductById(bareId)).data;
  const data = await queryData<{ relatedProducts: RelatedProduct[] | null }>(
    apolloClient,
    GET_RELATED_PRODUCTS,
    { productId: bareId },
  );
  return data?.relatedProducts;
}

const RELATED_PRODUCTS_LIMIT = 8;

function* getRecommendedProductListSaga({ payload }: ReturnType<typeof getRecommendedProductListAction>) {
  yield* put(setLoadingRecommendedProductListAction(true));
  try {
    const related = yield* call(getRelatedProducts, getProductIdWithoutPrefix(payload.productId));
    if (related) {
      const ids = related.map(({ id }) => id);
      const products = yield* call(getProductsByIdsV2, ids, (yield* select(selectServingStoreCodes)) ?? []);
      const buyable = getRecommendationPieceResult(ids, products);
      yield* put(setRecommendedProductListAction(buyable.slice(0, RELATED_PRODUCTS_LIMIT)));
    }
  } catch (failure) {
    trackError(failure);
  }
  yield* put(setLoadingRecommendedProductListAction(false));
}

export const relatedProductsSagas = [
  onLatest(getRecommendedProductListAction, getRecommendedProductListSaga),
];
