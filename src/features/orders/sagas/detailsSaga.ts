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

/** More than a customer usually has. */
const UNPAID_ORDERS = 20;

/**
 * Loads the newest unpaid orders if several sellers deliver this one: only the list has the delivery days of all sellers. With a
 * `limit`, the older rows of the list stay.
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

/** Whether the order on show was last seen unpaid. It may have been paid in a bank's app since, and nothing tells. */
function* mayBePaidByNow({ orderName }: OrderDetailsRequest) {
  const held = yield* select(selectOrderDetails);
  return held?.orderName === orderName && isAwaitingPayment(held);
}

/** Loads the order on show, and follows it for a while when it waits for its money. */
export function* getOrderDetailsV2Saga({ payload }: ReturnType<typeof getOrderDetailsV2Action>) {
  const displayId = payload.orderName;
  const payment = yield* select(selectPayment, displayId);
  // A push may open the order above the page on which it is being paid.
  if (payment?.is === 'open' && isDetailsOnShow(displayId))
    yield* put(setPayNowLoadingAction({ displayId, payment: { ...payment, isCovered: true } }));
  let isAwaited: boolean;
  try {
    isAwaited = yield* asRecord('order details', () => load(payload));
  } catch (failure) {
    if (!(yield* mayBePaidByNow(payload))) throw failure;
    trackError(failure);
    // An attempt to pay that is under way tells of itself.
    if (!(yield* select(selectPayment, displayId)))
      yield* put(setPayNowLoadingAction({ displayId, payment: { is: 'checking', until: 0 } }));
    isAwaited = true;
  }
  if (isAwaited) yield* lookForPayment(payload, 'onVisit');
}
