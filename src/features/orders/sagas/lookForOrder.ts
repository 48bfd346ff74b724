import { call, delay, put, select } from 'typed-redux-saga';
import { UNASKED } from '@/clients/graphql/sendOnce';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { rereadBasketAction } from '@/features/basket/actions';
import { translator } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';
import { getOrderListAction, type lookForOrderAction } from '../actions';
import { ask } from '../api';
import { RECENT_ORDERS_LIMIT } from '../constants';
import { GET_ORDER_LIST } from '../documents';
import { loadOrderDetails } from './loadSagas';

/** What the page had sent has come to its end by then. */
const WAITS_MS = [1000, 5000, 20_000];

function* newestOrder() {
  const accessToken = yield* select(selectAccountAccessToken);
  const variables = { accessToken, limit: 1 };
  const { orders } = yield* call(() => ask(GET_ORDER_LIST(false), 'ordersV2', variables, UNASKED));
  return orders?.[0];
}

/**
 * A checkout page that is closed before its answer came may have placed the order all the same. Nobody would tell the
 * customer, who finds an empty basket and orders again.
 */
export function* lookForOrderSaga({ payload: { checkoutId } }: ReturnType<typeof lookForOrderAction>) {
  let known: string | undefined;
  for (const wait of WAITS_MS) {
    yield* delay(wait);
    try {
      const { orderName = '', orderNumber = '' } = (yield* newestOrder()) ?? {};
      if (!orderName || orderName === known) continue;
      const order = yield* loadOrderDetails({ orderName, miraklOrderNumber: orderNumber }, UNASKED);
      known = orderName;
      if (order.metadata?.checkout_id !== checkoutId) continue;

      const message = `${translator.t('order.label.orderPlaced')} ${translator.t('order.message.orderCompleteCheckOrderDetails')}`;
      showFlashMessage({ type: 'success', icon: 'success', message });
      yield* put(rereadBasketAction());
      return yield* put(getOrderListAction({ limit: RECENT_ORDERS_LIMIT }));
    } catch (failure) {
      trackError(failure);
    }
  }
}
