import { all, call, delay, race, select } from 'typed-redux-saga';
import { UNASKED } from '@/clients/graphql/sendOnce';
import type { RootState } from '@/core/storeHooks';
import { trackError } from '@/tracking/trackError';
import { isDetailsOnShow } from '../orderRoutes';
import { isAwaitingPayment } from '../orderUtils/cancellation';
import { isPaid } from '../orderUtils/stage';
import { selectOrdersList, selectPayment } from '../selectors';
import type { OrderDetailsRequest } from '../types';
import { fileOrder, loadOrderDetails } from './loadSagas';

const LONGEST_LOOK_MS = 10_000;

/**
 * The waiting times before each check whether an order is paid, about a minute in total. The order service may learn of a
 * payment some time after the customer has made it.
 */
export const WAITS_MS = {
  afterPaying: [0, 1000, 2000, 3000, 4000, 5000, 10_000, 15_000, 20_000],
  /** Used while the order's screen is open, because customers often scan the QR code and pay with another device. */
  onVisit: [5000, 10_000, 15_000, 30_000],
  /** The waiting time before each further check. */
  later: 30_000,
};

export function* isPaidByNow(request: OrderDetailsRequest) {
  try {
    const { order } = yield* race({
      order: call(loadOrderDetails, request, UNASKED),
      late: delay(LONGEST_LOOK_MS),
    });
    if (!order) return false;
    yield* fileOrder(order);
    return isPaid(order) || !(order.enablePayNow || isAwaitingPayment(order));
  } catch (failure) {
    trackError(failure);
    return false;
  }
}

/**
 * Loads an order repeatedly until it is paid or can no longer be paid. After the first minute, an order without a payment in
 * progress is only loaded while its screen is open.
 */
export function* lookForPayment(request: OrderDetailsRequest, occasion: 'afterPaying' | 'onVisit') {
  for (const wait of WAITS_MS[occasion]) {
    yield* delay(wait);
    if (yield* isPaidByNow(request)) return;
  }
  while (true) {
    // If the payment's state is `checking`, the checks continue, even if the connection is lost for a long time.
    const payment = yield* select((state: RootState) => selectPayment(state, request.orderName));
    const isChecking = payment?.is === 'checking';
    if (!isChecking && occasion === 'afterPaying') return;
    yield* delay(WAITS_MS.later);
    if ((isChecking || isDetailsOnShow(request.orderName)) && (yield* isPaidByNow(request))) return;
  }
}

/**
 * Runs when the app starts and on each visit. Continues the payment checks that were running when the app ended. Without these
 * checks, the row of a paid order could still say "Unpaid".
 */
export function* lookForPaymentsSaga() {
  const payments = yield* select((state: RootState) => state.order.payNow);
  const rows = (yield* select(selectOrdersList)) ?? [];
  const isChecked = ({ orderName = '' }) => payments[orderName]?.is === 'checking';
  yield* all(
    rows
      .filter(isChecked)
      .map(({ orderName = '', orderNumber = '' }) =>
        call(lookForPayment, { orderName, miraklOrderNumber: orderNumber }, 'afterPaying' as const),
      ),
  );
}
