import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { setScreenshotPreventActive } from '@/features/app/actions';
import { ScreenshotPreventType } from '@/features/app/types';
import { selectIsPaymentPage } from '@/features/orders/selectors';
import type { WebViewNavigation } from '@/platform/webView/types';
import { isPaymentReturn } from '../../addresses';
import type { ChainProps } from './types';
import { WebViewMessageProcessor } from './WebViewMessageProcessor';

const CARD_FORM = 'kbank-form?';

/** Prevents screenshots while the bank's card form is open. Closes the screen when the payment of an order has ended. */
export function WebViewNavigationProcessor(props: ChainProps) {
  const dispatch = useDispatch();
  const isPayment = useAppSelector((state) => selectIsPaymentPage(state, props.params.directUrl));
  const isOnCardForm = useRef(false);

  const onLeave = useEffectEvent(() => {
    if (isOnCardForm.current) dispatch(setScreenshotPreventActive(ScreenshotPreventType.disabled));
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
    if (isPayment && isPaymentReturn(state.url)) props.leave('back');
    else props.onPreviousNavStateRef(state);
  }

  return <WebViewMessageProcessor {...props} onNavigationStateChange={onNavigationStateChange} />;
}
