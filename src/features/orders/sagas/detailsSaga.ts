import { put, select } from 'typed-redux-saga';
import { asRecord } from '@/core/records';
import { trackError } from '@/tracking/trackError';
import { type getOrderDetailsV2Action, getOrderListAction, setPayNowLoadingAction } from '../actions';
import { OrderListStatus } from '../constants';
import { isDetailsOnShow } from '../orderRoutes';
import { isAwaitingPayment } from '../orderUtils/cancellation';
import { selectOrderDetails, selectPayment } from '../selectors';
import type { OrderDetailsRecord, OrderDetailsRequest } from '../types';
import { fileOrder, loadOrderDetails } from './loadSagas';
import { lookForPayment } from './lookForPayment';

/** More unpaid orders than a customer usually has. */
const UNPAID_ORDERS = 20;

/**
 * If several sellers deliver an unpaid order, loads the newest unpaid orders into the order list, because only the list has the
 * delivery days of all sellers. Older rows stay in the list.
 */
function* loadSlots(order: OrderDetailsRecord) {
  const sellers = new Set(
    order.lineItems?.map(({ productDetails }) => productDetails?.sellerDetails?.shopName),
  );
  if (order.status === OrderListStatus.UNPAID && sellers.size > 1)
    yield* put(getOrderListAction({ status: OrderListStatus.UNPAID, limit: UNPAID_ORDERS }));
}

function* load(request: OrderDetailsRequest) {
  const order = yield* loadOrderDetails(request);
  yield* fileOrder(order);
  yield* loadSlots(order);
  return isAwaitingPayment(order);
}

/** Whether the displayed order was unpaid when it was last loaded. The customer may have paid it since then in a bank's app. */
function* mayBePaidByNow({ orderName }: OrderDetailsRequest) {
  const held = yield* select(selectOrderDetails);
  return held?.orderName === orderName && isAwaitingPayment(held);
}

/** Loads the displayed order. If the order is unpaid, also checks repeatedly whether it has been paid. */
export function* getOrderDetailsV2Saga({ payload }: ReturnType<typeof getOrderDetailsV2Action>) {
  const displayId = payload.orderName;
  const payment = yield* select(selectPayment, displayId);
  // Marks the payment page as covered if the order was opened on top of it, for example by a push notification.
  if (payment?.is === 'open' && isDetailsOnShow(displayId))
    yield* put(setPayNowLoadingAction({ displayId, payment: { ...payment, isCovered: true } }));
  let isAwaited: boolean;
  try {
    isAwaited = yield* asRecord('order details', () => load(payload));
  } catch (failure) {
    if (!(yield* mayBePaidByNow(payload))) throw failure;
    trackError(failure);
    // Marks the payment as being checked, unless the Redux store already has a state for the payment.
    if (!(yield* select(selectPayment, displayId)))
      yield* put(setPayNowLoadingAction({ displayId, payment: { is: 'checking', until: 0 } }));
    isAwaited = true;
  }
  if (isAwaited) yield* lookForPayment(payload, 'onVisit');
}
