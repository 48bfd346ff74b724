import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { selectLastRead } from '@/core/records';
import { useAppSelector } from '@/core/storeHooks';
import { useReturns } from '@/core/useAppStateChange';
import { useLoadWhen } from '@/core/useLoadWhen';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectMultiStoreSelectedStoreCode } from '@/features/location/selectors';
import { useOnFocus } from '@/navigation/hooks/useOnFocus';
import { leaveFor } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { getOrderDetailsV2Action } from '../../actions';
import { isAwaitingPayment } from '../../orderUtils/cancellation';
import { isOrderOf } from '../../orderUtils/facts';
import { selectDetailsRequest, selectOrderDetails } from '../../selectors';
import type { OrderDetailsParams } from '../../types';

/** Loads the route's order, and gives it once it is the one held. It stays on show through a reload and a failure. */
export function useShownOrder(params: OrderDetailsParams) {
  const dispatch = useDispatch();
  const { orderName = '', orderNumber = '', deliveredOnTimestamp } = params;
  const token = useAppSelector(selectAccountAccessToken);
  // The lines carry the stock of the customer's store.
  const storeCode = useAppSelector(selectMultiStoreSelectedStoreCode);
  const order = useAppSelector((state) =>
    isOrderOf(params, selectOrderDetails(state)) ? selectOrderDetails(state) : undefined,
  );
  const hasFailed = useAppSelector(
    (state) =>
      selectLastRead('order details')(state) === 'failed' &&
      selectDetailsRequest(state)?.miraklOrderNumber === orderNumber,
  );

  const isNamed = !!(orderName && orderNumber);
  const isKnown = !!token && isNamed;
  const load = () =>
    getOrderDetailsV2Action({ orderName, miraklOrderNumber: orderNumber, deliveredOnTimestamp });
  const reload = () => void dispatch(load());
  // Whoever opens it once more, by a message that tells news of it perhaps, has parameters of their own.
  // The order may have been paid in a bank's app meanwhile.
  useLoadWhen(isKnown, load, [params, storeCode, useReturns(!!order && isAwaitingPayment(order))]);
  useEffect(() => {
    if (!isNamed) leaveFor(Routes.OrderList);
  }, [isNamed]);

  // Only one order is held, and a link may have opened another above this one.
  useOnFocus((state) => {
    if (isKnown && selectDetailsRequest(state)?.miraklOrderNumber !== orderNumber) reload();
  });

  return { order, reload, hasFailed };
}
