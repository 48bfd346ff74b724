import { standing } from '@/core/standing';
import { type getOrderDetailsV2Action, setOrderDetailsStandingAction } from '../actions';
import { isAwaitingPayment } from '../orderUtils/cancellation';
import { fileOrder, loadOrderDetails } from './loadSagas';
import { lookForPayment } from './lookForPayment';

/** Loads the order on show, and follows it for a while when it waits for its money. */
export function* getOrderDetailsV2Saga({ payload }: ReturnType<typeof getOrderDetailsV2Action>) {
  const order = yield* standing(setOrderDetailsStandingAction, function* () {
    const loaded = yield* loadOrderDetails(payload);
    yield* fileOrder(loaded);
    return loaded;
  });
  if (isAwaitingPayment(order)) yield* lookForPayment(payload, 'onVisit');
}
