import { call, delay, put, select } from 'typed-redux-saga';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { showMessage } from '@/features/app/outsideLinks';
import { translator } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';
import * as actions from '../actions';
import { ask } from '../api';
import { GET_PAYMENT_URL } from '../documents';
import { selectDetailsRequest, selectPayNow } from '../selectors';
import type { OrderDetailsRequest } from '../types';
import { loadOrderDetails } from './loadSagas';

/** The order service may hear of a payment a moment after the page has returned. */
const WAITS_BEFORE_LOOKING_MS = [0, 1000, 2000];

export function* payNowSaga({ payload }: ReturnType<typeof actions.payNowAction>) {
  const { checkout_id, miraklOrderNumber, displayId, ...request } = payload;
  const accessToken = yield* select(selectAccountAccessToken);
  yield* put(actions.setPayNowLoadingErrorAction({ error: false }));
  yield* put(
    actions.setPayNowLoadingAction({ loading: true, paid: false, checkout_id, miraklOrderNumber, displayId }),
  );
  try {
    const page = yield* call(() =>
      ask(GET_PAYMENT_URL, 'payNowUrl', { accessToken, checkout_id, ...request }),
    );
    if (!page.paymentUrl) throw new Error('The reply holds no payment page');
    const isStillWanted = (yield* select(selectPayNow)).loading;
    if (isStillWanted) yield* put(actions.setPayNowAction(page));
  } catch (failure) {
    trackError(failure);
    yield* put(actions.setPayNowLoadingAction({ loading: false, paid: false }));
    yield* put(actions.setPayNowLoadingErrorAction({ error: true }));
  }
}

function* isPaidByNow(request: OrderDetailsRequest) {
  try {
    const order = yield* loadOrderDetails(request);
    const isOnShow = (yield* select(selectDetailsRequest))?.orderName === request.orderName;
    if (isOnShow) yield* put(actions.setOrderDetailsV2Action(order));
    return Boolean(order.payment?.paid || order.payment?.hold);
  } catch (failure) {
    trackError(failure);
    return false;
  }
}

/** A declined payment returns to the same address as one that went through: only the order can tell. */
export function* verifyPayNowSaga() {
  const { displayId, miraklOrderNumber = '' } = yield* select(selectPayNow);
  if (!displayId) return yield* put(actions.endPayNowAttempt());
  const shown = yield* select(selectDetailsRequest);
  const request = shown?.orderName === displayId ? shown : { orderName: displayId, miraklOrderNumber };

  for (const wait of WAITS_BEFORE_LOOKING_MS) {
    yield* delay(wait);
    if (yield* isPaidByNow(request))
      return yield* put(
        actions.setPayNowLoadingAction({ loading: false, paid: true, success: true, displayId }),
      );
  }
  if ((yield* select(selectPayNow)).displayId === displayId) yield* put(actions.endPayNowAttempt());
  showMessage(translator.t('order.message.paymentNotCompleted'));
}
