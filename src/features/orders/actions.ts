import { createAction } from '@reduxjs/toolkit';
import type { OrderListStatus } from './constants';
import type {
  OrderDetailsRecord,
  OrderDetailsRequest,
  OrderFeedback,
  OrderLine,
  OrderListPage,
  OrderState,
  PayNowOrder,
  RequestError,
} from './types';

export const getOrderListAction = createAction<{ status?: OrderListStatus; page?: number; limit?: number }>(
  'GET_ORDER_LIST_ACTION',
);
export const getOrderDetailsV2Action = createAction<OrderDetailsRequest>('GET_ORDER_DETAILS_V2');
export const addOrderItemsToBasketAction = createAction<{
  items: OrderLine[];
  onSuccess?: () => void;
  onError?: () => void;
}>('ADD_ORDER_ITEMS_TO_BASKET');
export const cancelUnPaidOrderAction = createAction<{
  accessToken: string;
  order: OrderDetailsRecord;
  env: string;
  reason: string;
  isUnpaid: boolean;
  isPreAuth: boolean;
}>('CANCEL_UNPAID_ORDER');
export const submitOrderFeedbackAction = createAction<{
  accessToken: string;
  isClosedInsteadOfSubmit: boolean;
  body: OrderFeedback;
}>('SUBMIT_ORDER_FEEDBACK');
export const payNowAction = createAction<
  PayNowOrder & { amount: number; redirect_url: string; orderNumber: string }
>('PAY_NOW_URL');
/** Takes the address that the payment page reached. */
export const verifyPayNowAction = createAction<string>('VERIFY_PAY_NOW');

export const setOrderListAction = createAction<{
  data: OrderListPage;
  status: OrderListStatus;
  page?: number;
}>('SET_ORDER_LIST_ACTION');
export const setOrderListLoadingAction = createAction<{
  loading: boolean;
  status: OrderListStatus;
  failed?: boolean;
}>('SET_ORDER_LIST_LOADING_ACTION');
export const setFirstEmptyOrderListFlag = createAction<boolean>('SET_FIRST_EMPTY_ORDER_LIST_FLAG');
export const clearOrdersAction = createAction('CLEAR_ORDERS');
export const setOrderDetailsV2Action = createAction<OrderDetailsRecord>('SET_ORDER_DETAILS_V2');
export const setOrderCancellationLoadingAction = createAction<OrderState['cancellation']>(
  'SET_ORDER_CANCELLATION_LOADING_ACTION',
);
export const setOrderCancellationErrorAction = createAction<RequestError>(
  'SET_ORDER_CANCELLATION_ERROR_ACTION',
);
export const setSubmitOrderFeedbackLoadingAction = createAction<OrderState['submitFeedback']>(
  'SET_SUBMIT_ORDER_FEEDBACK_LOADING_ACTION',
);
export const setSubmitOrderFeedbackErrorAction = createAction<RequestError>(
  'SET_SUBMIT_ORDER_FEEDBACK_ERROR_ACTION',
);
export const setPayNowLoadingAction = createAction<OrderState['payNow']>('SET_PAY_NOW_LOADING');
export const endPayNowAttempt = () => setPayNowLoadingAction({ loading: false, paid: false, success: false });
export const setPayNowLoadingErrorAction = createAction<RequestError>('SET_PAY_NOW_LOADING_ERROR');
export const setPayNowAction = createAction<OrderState['payNowUrl']>('SET_PAY_NOW_URL');
export const setOrderHistoryMigrationMessageFlag = createAction<boolean>(
  'SET_ORDER_HISTORY_MIGRATION_MESSAGE_FLAG',
);
