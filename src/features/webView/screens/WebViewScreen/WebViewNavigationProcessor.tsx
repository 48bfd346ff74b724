import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { setScreenshotPreventActive } from '@/features/app/actions';
import { ScreenshotPreventType } from '@/features/app/types';
import { endPayNowAttempt, verifyPayNowAction } from '@/features/orders/actions';
import type { WebViewNavigation } from '@/platform/webView/types';
import { containsAny } from '../../addresses';
import { PayNowStatuses } from '../../constants';
import type { ChainProps } from './types';
import { WebViewMessageProcessor } from './WebViewMessageProcessor';

const CARD_FORM = 'kbank-form?';
const PAY_NOW_RETURNS = [PayNowStatuses.inquiry, 'order-history'];

/** Watches where the page goes: to the bank's card form, or back from paying an order. */
export function WebViewNavigationProcessor(props: ChainProps) {
  const dispatch = useDispatch();
  const isPayingNow = useAppSelector((state) => state.order.payNow.loading);
  const isOnCardForm = useRef(false);
  // An address is reported when it starts to load and again when it has loaded.
  const hasReturned = useRef(false);

  const onLeave = useEffectEvent(() => {
    if (isOnCardForm.current) dispatch(setScreenshotPreventActive(ScreenshotPreventType.disabled));
    // Left open, the attempt would take a later page's address for the payment's return.
    if (isPayingNow && !hasReturned.current) dispatch(endPayNowAttempt());
  });
  useEffect(() => () => onLeave(), []);

  function onNavigationStateChange(state: WebViewNavigation) {
    props.onNavStateRef(state);
    isOnCardForm.current = state.url.toLowerCase().includes(CARD_FORM);
    dispatch(
      setScreenshotPreventActive(
        isOnCardForm.current ? ScreenshotPreventType.enabled : ScreenshotPreventType.disabled,
      ),
    );

    if (!(isPayingNow && containsAny(state.url, PAY_NOW_RETURNS))) return props.onPreviousNavStateRef(state);
    if (hasReturned.current) return;
    hasReturned.current = true;
    dispatch(verifyPayNowAction(state.url));
    props.exit.pop();
  }

  return <WebViewMessageProcessor {...props} onNavigationStateChange={onNavigationStateChange} />;
}
