import { call, put } from 'typed-redux-saga';
import { PACKED_ORDER_CANCELLATION_ERROR_CODE } from '@/configuration/appConstants';
import { showMessage } from '@/features/app/outsideLinks';
import { translator } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';
import * as actions from '../actions';
import { cancelOrder, submitOrderFeedback } from '../api';
import { OrderListStatus } from '../constants';
import { withoutHash } from '../orderUtils/rows';
import { loadOrderDetails } from './loadSagas';

const ORDER_PATH = '/marketplace/api/v1/order/';
const FAILED = { error: true, message: 'error' };

type Cancellation = ReturnType<typeof actions.cancelUnPaidOrderAction>;

function* isCancelled({ orderName = '', miraklOrderNumber }: Cancellation['payload']['order']) {
  try {
    const { status } = yield* loadOrderDetails({ orderName, miraklOrderNumber: miraklOrderNumber ?? '' });
    return status === OrderListStatus.CANCELLED;
  } catch {
    return false;
  }
}

/** A request whose reply was lost may have done its work, and the service refuses a second one: the order tells. */
function* cancel({ accessToken, order, reason, isUnpaid, isPreAuth }: Cancellation['payload']) {
  try {
    yield* call(cancelOrder, {
      url: `${ORDER_PATH}${encodeURIComponent(withoutHash(order.orderName))}/cancel`,
      accessToken: `Bearer ${accessToken}`,
      body: isUnpaid && !isPreAuth ? { reason } : { marketplaceOrderIds: [order.miraklOrderNumber], reason },
    });
  } catch (failure) {
    if (failure === PACKED_ORDER_CANCELLATION_ERROR_CODE || !(yield* isCancelled(order))) throw failure;
  }
}

export function* cancelUnPaidOrderSaga({ payload }: Cancellation) {
  yield* put(actions.setOrderCancellationLoadingAction({ loading: true, cancelled: false }));
  try {
    yield* cancel(payload);
    yield* put(actions.setOrderCancellationLoadingAction({ loading: false, cancelled: true }));
  } catch (failure) {
    yield* put(actions.setOrderCancellationLoadingAction({ loading: false, cancelled: false }));
    if (failure === PACKED_ORDER_CANCELLATION_ERROR_CODE)
      yield* put(actions.setOrderCancellationErrorAction(FAILED));
    else showMessage(translator.t('global.message.wasProblem'));
    trackError(failure);
  }
}

export function* submitOrderFeedbackSaga({ payload }: ReturnType<typeof actions.submitOrderFeedbackAction>) {
  const { accessToken, body, isClosedInsteadOfSubmit: isCloseWithoutSuccess } = payload;
  yield* put(actions.setSubmitOrderFeedbackLoadingAction({ loading: true, cancelled: false }));
  try {
    yield* call(submitOrderFeedback, {
      url: `${ORDER_PATH}feedback`,
      accessToken: `Bearer ${accessToken}`,
      body,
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
