import { call, put, select } from 'typed-redux-saga';
import { required } from '@/clients/library/request';
import { addPage, NO_PAGES, onPages, type Paged } from '@/core/paging';
import { asRecord } from '@/core/records';
import { onLatest } from '@/core/watchers';
import { setLoadingAction } from '@/features/app/actions';
import { getProductsByCategoryIdV2 } from '@/features/catalogue/api';
import {
  selectMultiStoreError,
  selectMultiStoreSelectedStoreSameDay,
  selectMultiStoreStoreCodes,
} from '@/features/location/selectors';
import { trackError } from '@/tracking/trackError';
import * as actions from './actions';
import { getInstallmentPlans, getProduct } from './api';
import { PRODUCT_PAGE_SIZE } from './constants';
import { leaveUnknownProduct } from './openProduct';
import { filterAvailableAndOutOfStockProducts } from './productUtils/availability';
import { formatProductsList } from './productUtils/formatProduct';
import { getPDPRecommendationV2Saga, getRecommendationPieceSaga } from './recommendationSagas';
import { selectProductList, selectServingStoreCodes } from './selectors';
import type { ProductContract, ProductPageInfo } from './types';

const keyOf = ({ id }: ProductContract) => id;

/**
 * Loads the next page of the list. If the app hides all products of that page, loads further pages until there is a product to
 * show. With `keepsPlace`, loads as many products as the list already has.
 */
function* readProductPage(
  { categoryId, refresh, keepsPlace }: ReturnType<typeof actions.getProductListAction>['payload'],
  stored: ReturnType<typeof selectProductList>,
) {
  const { list: rows, pageInfo: held, sent = [] } = stored;
  // The stored cursor is only valid for the stored category.
  const continues = !refresh && stored.categoryId === categoryId && held?.hasNextPage;
  let page: Paged<ProductContract> = continues ? { rows, sent, page: 1, hasEnded: false } : NO_PAGES;
  const enough = keepsPlace ? rows.length : page.rows.length + 1;
  let after = continues ? held.lastCursor : undefined;
  let pageInfo: ProductPageInfo | undefined;
  do {
    const reply = yield* call(getProductsByCategoryIdV2, {
      id: categoryId,
      error: yield* select(selectMultiStoreError),
      storeCodes: yield* select(selectMultiStoreStoreCodes),
      first: PRODUCT_PAGE_SIZE,
      refresh: refresh && !after,
      after,
      isSameDayAllowedForStore: yield* select(selectMultiStoreSelectedStoreSameDay),
    });
    const products = required(reply.products);
    const fresh = {
      page: page.page + 1,
      rows: filterAvailableAndOutOfStockProducts(formatProductsList(products)),
      sent: products.map(keyOf),
      isLast: !reply.pageInfo?.hasNextPage,
    };
    page = addPage(page, fresh, keyOf);
    after = reply.pageInfo?.lastCursor;
    pageInfo = reply.pageInfo && { ...reply.pageInfo, hasNextPage: !page.hasEnded };
  } while (!page.hasEnded && page.rows.length < enough);
  return { list: page.rows, sent: page.sent, pageInfo, categoryId };
}

function* getProductListSaga({ payload }: ReturnType<typeof actions.getProductListAction>) {
  const { categoryId, refresh } = payload;
  const stored = yield* select(selectProductList);
  const isSame = stored.categoryId === categoryId;
  try {
    yield* put(setLoadingAction(true));
    if (!refresh && isSame && stored.list.length > 0) yield* put(actions.setIsLoadingNextPageAction(true));
    yield* put(actions.setProductListAction(yield* readProductPage(payload, stored)));
  } catch (failure) {
    trackError(failure);
    const { list = [], pageInfo, sent } = isSame ? stored : {};
    yield* put(actions.setProductListAction({ list, pageInfo, sent, categoryId, hasFailed: true }));
  } finally {
    yield* put(setLoadingAction(false));
    const { isLoadingNextPage } = yield* select(selectProductList);
    if (isLoadingNextPage) yield* put(actions.setIsLoadingNextPageAction(false));
  }
}

function* getProductSaga({ payload: { productId } }: ReturnType<typeof actions.getProductAction>) {
  yield* put(setLoadingAction(true));
  try {
    const product = yield* call(getProduct, {
      productId,
      storeCodes: yield* select(selectServingStoreCodes),
      isSameDayAllowedForStore: yield* select(selectMultiStoreSelectedStoreSameDay),
    });
    yield* put(setLoadingAction(false));
    if (product) yield* put(actions.setProductAction(product));
    else return leaveUnknownProduct(productId);
  } catch (failure) {
    trackError(failure);
    yield* put(setLoadingAction(false));
    return false;
  }
}

function* getInstallmentPlansSaga() {
  try {
    yield* put(actions.setInstallmentPlansLoading(true));
    yield* asRecord('instalment plans', function* () {
      yield* put(actions.setInstallmentPlansAction(yield* call(getInstallmentPlans)));
    });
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
  // A new request cancels the previous request of the same `type`, because the delivery area or the language may have changed.
  onPages(
    actions.getRecommendationPieceAction,
    { isFirstPage: () => true, listOf: ({ payload }) => payload.type },
    getRecommendationPieceSaga,
  ),
  onLatest(actions.getPDPRecommendationV2Action, getPDPRecommendationV2Saga),
  onLatest(actions.getInstallmentPlansAction, getInstallmentPlansSaga),
];
