import { call, put, select } from 'typed-redux-saga';
import { required } from '@/clients/library/request';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { onPages, withPage } from '@/core/paging';
import { onEvery, onLatest } from '@/core/watchers';
import { setLoadingAction } from '@/features/app/actions';
import { getProductsByCategoryIdV2 } from '@/features/catalogue/api';
import {
  selectMultiStoreError,
  selectMultiStoreSelectedStoreSameDay,
  selectMultiStoreStoreCodes,
} from '@/features/location/selectors';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackError } from '@/tracking/trackError';
import * as actions from './actions';
import { getInstallmentPlans, getProduct, getProductsByIdsV2, getRelatedProducts } from './api';
import { PRODUCT_PAGE_SIZE } from './constants';
import { filterAvailableAndOutOfStockProducts, getProductAvailability } from './productUtils/availability';
import { formatProductsList } from './productUtils/formatProduct';
import { getRecommendationPieceResult } from './productUtils/recommendations';
import { getPDPRecommendationV2Saga, getRecommendationPieceSaga } from './recommendationSagas';
import { selectProductList, selectServingStoreCodes } from './selectors';

const RELATED_PRODUCTS_LIMIT = 8;

function* getProductListSaga({
  payload: { categoryId, refresh },
}: ReturnType<typeof actions.getProductListAction>) {
  const stored = yield* select(selectProductList);
  try {
    yield* put(setLoadingAction(true));
    // The stored cursor is a position in the stored category and means nothing in another.
    const continues = !refresh && stored.categoryId === categoryId;
    const after = continues && stored.pageInfo?.hasNextPage ? stored.pageInfo.lastCursor : undefined;
    if (continues && stored.list.length > 0) yield* put(actions.setIsLoadingNextPageAction(true));

    const { products, pageInfo } = yield* call(getProductsByCategoryIdV2, {
      id: categoryId,
      error: yield* select(selectMultiStoreError),
      storeCodes: yield* select(selectMultiStoreStoreCodes),
      first: PRODUCT_PAGE_SIZE,
      refresh,
      after,
      isSameDayAllowedForStore: yield* select(selectMultiStoreSelectedStoreSameDay),
    });
    const page = filterAvailableAndOutOfStockProducts(formatProductsList(required(products)));
    yield* put(
      actions.setProductListAction({
        list: withPage(stored.list, page, !after, ({ id }) => id),
        pageInfo,
        categoryId,
      }),
    );
  } catch (failure) {
    trackError(failure);
    const { list = [], pageInfo } = stored.categoryId === categoryId ? stored : {};
    yield* put(actions.setProductListAction({ list, pageInfo, categoryId, hasFailed: true }));
  } finally {
    yield* put(setLoadingAction(false));
    const { isLoadingNextPage } = yield* select(selectProductList);
    if (isLoadingNextPage) yield* put(actions.setIsLoadingNextPageAction(false));
  }
}

function* getProductSaga({ payload: { productId, onFailure } }: ReturnType<typeof actions.getProductAction>) {
  yield* put(setLoadingAction(true));
  try {
    const product = yield* call(getProduct, {
      productId,
      storeCodes: yield* select(selectServingStoreCodes),
      isSameDayAllowedForStore: yield* select(selectMultiStoreSelectedStoreSameDay),
    });
    yield* put(setLoadingAction(false));
    if (product) yield* put(actions.setProductAction(product));
    else {
      yield* put(actions.hideProductDetailsModalAction());
      navigate(Routes.HomePage);
    }
  } catch (failure) {
    trackError(failure);
    onFailure?.();
    yield* put(setLoadingAction(false));
  }
}

function* getRecommendedProductListSaga({
  payload,
}: ReturnType<typeof actions.getRecommendedProductListAction>) {
  yield* put(actions.setLoadingRecommendedProductListAction(true));
  try {
    const related = yield* call(getRelatedProducts, getProductIdWithoutPrefix(payload.productId));
    if (related) {
      const ids = related.map(({ id }) => id);
      const products = yield* call(getProductsByIdsV2, ids, (yield* select(selectServingStoreCodes)) ?? []);
      const kept = products
        .filter((product) => getProductAvailability(product).isAvailable)
        .slice(0, RELATED_PRODUCTS_LIMIT);
      yield* put(actions.setRecommendedProductListAction(getRecommendationPieceResult(ids, kept)));
    }
  } catch (failure) {
    trackError(failure);
  }
  yield* put(actions.setLoadingRecommendedProductListAction(false));
}

function* getInstallmentPlansSaga() {
  try {
    yield* put(actions.setInstallmentPlansLoading(true));
    yield* put(actions.setInstallmentPlansAction(yield* call(getInstallmentPlans)));
  } catch (failure) {
    trackError(failure);
  } finally {
    yield* put(actions.setInstallmentPlansLoading(false));
  }
}

export const productsSaga = [
  onPages(
    actions.getProductListAction,
    { isFirstPage: ({ payload }) => !!payload.refresh },
    getProductListSaga,
  ),
  onLatest(actions.getProductAction, getProductSaga),
  onLatest(actions.getRecommendedProductListAction, getRecommendedProductListSaga),
  onEvery(actions.getRecommendationPieceAction, getRecommendationPieceSaga),
  onEvery(actions.getPDPRecommendationV2Action, getPDPRecommendationV2Saga),
  onLatest(actions.getInstallmentPlansAction, getInstallmentPlansSaga),
];
