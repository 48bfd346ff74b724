import { onLatest, onOneAtATime, onPages } from '@/core/watchers';
import { untilLogout } from '@/features/auth/untilLogout';
import * as actions from './actions';
import { getOrderDetailsV2Saga, getOrderListSaga } from './sagas/loadSagas';
import { payNowSaga, verifyPayNowSaga } from './sagas/payNowSagas';
import { addOrderItemsToBasketSaga } from './sagas/reorderSaga';
import { cancelUnPaidOrderSaga, submitOrderFeedbackSaga } from './sagas/requestSagas';

export const orderSagas = [
  onLatest(actions.addOrderItemsToBasketAction, addOrderItemsToBasketSaga),
  onPages(
    actions.getOrderListAction,
    {
      isFirstPage: ({ payload }) => (payload.page ?? 1) <= 1,
      listOf: ({ payload }) => payload.status ?? 'all',
    },
    untilLogout(getOrderListSaga),
  ),
  onLatest(actions.getOrderDetailsV2Action, untilLogout(getOrderDetailsV2Saga)),
  onOneAtATime(
    actions.cancelUnPaidOrderAction,
    ({ payload }) => payload.order.miraklOrderNumber ?? payload.order.orderName ?? '',
    untilLogout(cancelUnPaidOrderSaga),
  ),
  onLatest(actions.submitOrderFeedbackAction, untilLogout(submitOrderFeedbackSaga)),
  onLatest(actions.payNowAction, untilLogout(payNowSaga)),
  onLatest(actions.verifyPayNowAction, untilLogout(verifyPayNowSaga)),
];
