import { call, put, select } from 'typed-redux-saga';
import {
  ENABLE_DRIVER_ETA,
  RECENT_ORDERS_ENABLED,
  WEIGHTED_FRESH_PHASE2_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setLoadingAction } from '@/features/app/actions';
import { selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { currentLanguage } from '@/localisation/translator';
import { getCurrentRouteName, goBack } from '@/navigation/navigationRef';
import { trackError } from '@/tracking/trackError';
import * as actions from '../actions';
import { ask } from '../api';
import { OrderListStatus } from '../constants';
import { GET_ORDER_DETAILS_V2, GET_ORDER_LIST } from '../documents';
import { isDetailsRoute } from '../orderRoutes';
import { combineUnpaidOrders, updateSellerNameFor1POrders } from '../orderUtils/rows';
import type { OrderDetailsRecord, OrderDetailsRequest } from '../types';

export function* getOrderListSaga({ payload }: ReturnType<typeof actions.getOrderListAction>) {
  const accessToken = yield* select(selectAccountAccessToken);
  if (!accessToken) return;
  const status = payload.status ?? OrderListStatus.ALL;
  const query = GET_ORDER_LIST(getFeatureToggle(RECENT_ORDERS_ENABLED));

  yield* put(actions.setOrderListLoadingAction({ loading: true, status }));
  try {
    const reply = yield* call(() => ask(query, 'ordersV2', { accessToken, ...payload }));
    const orders = combineUnpaidOrders(updateSellerNameFor1POrders(reply.orders ?? []));
    const pageInfo = { ...reply.pageInfo, isLimited: payload.limit !== undefined };
    yield* put(
      actions.setOrderListAction({ data: { ...reply, orders, pageInfo }, status, page: payload.page }),
    );
    yield* put(actions.setFirstEmptyOrderListFlag(orders.length === 0));
    yield* put(actions.setOrderListLoadingAction({ loading: false, status }));
  } catch (failure) {
    trackError(failure);
    yield* put(actions.setOrderListLoadingAction({ loading: false, status, failed: true }));
  }
}

export function* loadOrderDetails({ deliveredOnTimestamp, ...identity }: OrderDetailsRequest) {
  const variables = {
    accessToken: yield* select(selectAccountAccessToken),
    locale: currentLanguage(),
    storeCodes: yield* select(selectMultiStoreStoreCodes),
    weightedPhase2Enabled: getFeatureToggle(WEIGHTED_FRESH_PHASE2_ENABLED),
    ...identity,
  };
  const query = GET_ORDER_DETAILS_V2(getFeatureToggle(ENABLE_DRIVER_ETA));
  const reply = yield* call(() => ask(query, 'ordersDetailsV2', variables));
  const lineItems = reply.lineItems?.length ? reply.lineItems : reply.lineItemsV2;
  return { ...reply, lineItems, deliveredOnTimestamp } satisfies OrderDetailsRecord;
}

export function* getOrderDetailsV2Saga({ payload }: ReturnType<typeof actions.getOrderDetailsV2Action>) {
  try {
    yield* put(setLoadingAction(true));
    yield* put(actions.setOrderDetailsV2Action(yield* loadOrderDetails(payload)));
  } catch (failure) {
    trackError(failure);
    // The customer may have gone on meanwhile.
    if (isDetailsRoute(getCurrentRouteName())) goBack();
  } finally {
    yield* put(setLoadingAction(false));
  }
}
