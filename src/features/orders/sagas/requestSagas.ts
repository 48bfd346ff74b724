import { call, put } from 'typed-redux-saga';
import { UNASKED } from '@/clients/graphql/sendOnce';
import { isRefusal, readInTime, sendAndCheck, Unconfirmed } from '@/clients/lostReply';
import { PACKED_ORDER_CANCELLATION_ERROR_CODE } from '@/configuration/constants/values';
import { showFailure, showText } from '@/design/flashMessage/outcomeMessages';
import { showMessage } from '@/features/app/outsideLinks';
import { getCustomerLoyaltyPointsCountAction } from '@/features/loyalty/actions';
import { translator } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';
import * as actions from '../actions';
import { cancelOrder, submitOrderFeedback } from '../api';
import { OrderListStatus } from '../constants';
import { sellerOrderNumberOf } from '../orderUtils/cancellation';
import { withoutHash } from '../orderUtils/rows';
import { isPaid } from '../orderUtils/stage';
import type { OrderDetailsRecord } from '../types';
import { fileOrder, orderReader } from './loadSagas';

const ORDER_PATH = '/marketplace/api/v1/order/';
const DONE = 'done';
const FAILED = { error: true, message: 'error' };

type Cancellation = ReturnType<typeof actions.cancelUnPaidOrderAction>['payload'];

const readerOf = ({ orderName = '', miraklOrderNumber }: OrderDetailsRecord) =>
  orderReader({ orderName, miraklOrderNumber: miraklOrderNumber ?? '' }, UNASKED);

/** Whether the body of a reply has an error code, from 400 to 599. All other codes in the body mean success. */
const isRefused = (body?: { statusCode?: unknown } | null) =>
  Number(body?.statusCode) >= 400 && Number(body?.statusCode) < 600;

const PAID_MEANWHILE = 'paid meanwhile';

function* cancel({ accessToken, order, reason, isUnpaid, isPreAuth }: Cancellation) {
  const read = yield* readerOf(order);
  // Does not cancel the order if it was paid in the meantime, for example by a colleague of the customer.
  if (isUnpaid) {
    const now = yield* readInTime(read);
    if (now && isPaid(now) && now.status !== OrderListStatus.CANCELLED) throw PAID_MEANWHILE;
  }
  const request = {
    url: `${ORDER_PATH}${encodeURIComponent(withoutHash(order.orderName))}/cancel`,
    accessToken: `Bearer ${accessToken}`,
    body: isUnpaid && !isPreAuth ? { reason } : { marketplaceOrderIds: [order.miraklOrderNumber], reason },
  };
  const find = async () => ((await read()).status === OrderListStatus.CANCELLED ? DONE : undefined);
  const isFound = () => find().catch(() => undefined);
  const refusal = yield* sendAndCheck<unknown>({
    async send() {
      try {
        const { data } = await cancelOrder(request);
        // The service may refuse a cancellation although the HTTP status reports success. The cancellation still counts as done
        // if the order is already cancelled, for example by a colleague of the customer.
        if (!isRefused(data) || (await isFound())) return DONE;
        return new Error(`The service did not cancel the order: ${data?.statusCode}`);
      } catch (failure) {
        if (failure === PACKED_ORDER_CANCELLATION_ERROR_CODE) return failure;
        if (isRefusal(failure) && (await isFound())) return DONE;
        throw failure;
      }
    },
    find,
    key: `cancel ${order.orderName}`,
  });
  if (refusal !== DONE) throw refusal;
}

/**
 * Loads the points balance and the order after a successful or failed cancellation, and updates the order's rows in the lists.
 */
function* renew(order: OrderDetailsRecord, isCancelled: boolean) {
  yield* put(getCustomerLoyaltyPointsCountAction());
  try {
    yield* fileOrder(yield* call(yield* readerOf(order)));
  } catch (failure) {
    trackError(failure);
    if (isCancelled)
      yield* fileOrder({ ...order, status: OrderListStatus.CANCELLED, isCancelledByCustomer: true });
  }
}

export function* cancelUnPaidOrderSaga({ payload }: ReturnType<typeof actions.cancelUnPaidOrderAction>) {
  const share = sellerOrderNumberOf(payload.order);
  let isCancelled = false;
  yield* put(actions.setOrderCancellationLoadingAction({ loading: true, cancelled: false, share }));
  try {
    yield* cancel(payload);
    isCancelled = true;
    yield* put(actions.setOrderCancellationLoadingAction({ loading: false, cancelled: true, share }));
  } catch (failure) {
    yield* put(actions.setOrderCancellationLoadingAction({ loading: false, cancelled: false, share }));
    if (failure === PACKED_ORDER_CANCELLATION_ERROR_CODE) {
      // Shows the message even if the customer has left the order's screen. Otherwise the customer would believe that the order
      // is cancelled.
      showFailure('order.errorCancellation.packingProcess');
      yield* put(actions.setOrderCancellationErrorAction({ ...FAILED, share }));
    } else if (failure === PAID_MEANWHILE) showText('info', 'order.errorCancellation.paidMeanwhile');
    else if (!(failure instanceof Unconfirmed)) showMessage(translator.t('global.message.wasProblem'));
    trackError(failure);
  }
  yield* renew(payload.order, isCancelled);
}

export function* submitOrderFeedbackSaga({ payload }: ReturnType<typeof actions.submitOrderFeedbackAction>) {
  const { accessToken, body, isClosedInsteadOfSubmit: isCloseWithoutSuccess } = payload;
  const order = { orderName: `#${body.commercialOrderId}`, miraklOrderNumber: body.logisticOrderId };
  yield* put(actions.setSubmitOrderFeedbackLoadingAction({ loading: true, cancelled: false }));
  try {
    const read = yield* readerOf(order);
    yield* sendAndCheck<unknown>({
      send: () =>
        submitOrderFeedback({ url: `${ORDER_PATH}feedback`, accessToken: `Bearer ${accessToken}`, body }),
      find: async () => (await read()).isFeedbackSubmitted || undefined,
    });
    yield* put(actions.setSubmitOrderFeedbackLoadingAction({ loading: false, cancelled: true }));
  } catch (failure) {
    yield* put(
      actions.setSubmitOrderFeedbackLoadingAction({
        loading: false,
        cancelled: false,
        isCloseWithoutSuccess,
      }),
    );
    yield* put(actions.setSubmitOrderFeedbackErrorAction(FAILED));
    trackError(failure);
  }
}
