import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { BC_ENABLE_PRICEZA_CLICK_ID } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { onPressCreateTMID } from '@/features/account/launchers';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import {
  clearAccessTradeClickIdAction,
  clearClickIdAction,
  removeSlotReservationAction,
} from '@/features/basket/actions';
import { selectClickId } from '@/features/basket/selectors';
import { useBasket } from '@/features/basket/storedBasket';
import { resetCheckoutAction } from '@/features/checkout/actions';
import { getOrderListAction } from '@/features/orders/actions';
import { RECENT_ORDERS_LIMIT } from '@/features/orders/constants';
import { navigate } from '@/navigation/navigationRef';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { CLICK_ID_SOURCE, SourceEvents } from '@/tracking/events';
import { checkoutEvents } from './checkoutEvents';
import type { CompletionStatus } from './types';

/** The status stays once it is set: the checkout is gone by then, and its page would be an empty one. */
export function useCheckoutCompletion() {
  const dispatch = useDispatch();
  const { basket } = useBasket();
  const { clickId, clickIdSource } = useAppSelector(selectClickId);
  const checkoutId = useAppSelector((state) => state.checkout.id);
  const fromExpress = useAppSelector(selectIsExpressMode);
  const sessionId = useAppSelector(selectSessionId);
  const [status, setStatus] = useState<CompletionStatus>();
  // One message may bring both the id and the outcome, and a page may report the outcome twice.
  const order = useRef({ id: '', isCounted: false });

  function onCheckoutOrderId(orderId: string) {
    if (orderId) order.current.id = orderId;
  }

  function proceedCheckoutComplete(outcome: CompletionStatus) {
    setStatus(outcome);
    if (order.current.isCounted) return;
    order.current.isCounted = true;

    const countsClick =
      clickIdSource === CLICK_ID_SOURCE.PRICEZA && getFeatureToggle(BC_ENABLE_PRICEZA_CLICK_ID);
    const pzclickid = (countsClick && clickId) || '';
    for (const event of checkoutEvents({
      basket,
      orderId: order.current.id,
      checkoutId,
      fromExpress,
      pzclickid,
    }))
      dispatch(event);
    dispatch(clearAccessTradeClickIdAction());
    dispatch(clearClickIdAction());
    // The slot is the order's now: closing a later web view must not cancel it.
    dispatch(removeSlotReservationAction());
    dispatch(resetCheckoutAction());
    dispatch(getOrderListAction({ limit: RECENT_ORDERS_LIMIT }));
  }

  function onPressTMIDBanner() {
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Onboarding.CLICK_JOIN_TMID_BUTTON, {
        sourceEvent: SourceEvents.OrderConfirmationPage,
      }),
    );
    onPressCreateTMID({ navigate, sessionId });
  }

  return {
    status,
    onPressTMIDBanner,
    chain: { onCheckoutOrderId, proceedCheckoutComplete },
  };
}
