import { useState } from 'react';
import { BC_ENABLE_STANDALONE_BASKET } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsPaymentPage } from '@/features/orders/selectors';
import { device } from '@/platform/device';
import type { WebViewNavigation } from '@/platform/webView/types';
import { beganAtRetailer, isPaymentView, isSameOrigin } from '../../addresses';
import { WEBVIEW_MESSAGE_TYPE as TYPE, WebViewType } from '../../constants';
import { useIsTrusted } from '../../hooks/useIsTrusted';
import {
  actOn,
  anyPage,
  isAdmittedFromCheckout,
  type MessageRules,
  type PageMessage,
  receive,
} from '../../messages';
import {
  handlePaymentServicePostMessage,
  isPaymentForm,
  isPostMessageFromPaymentService,
} from '../../paymentService';
import type { WithNavigationHandler } from './types';
import { useAccountRules } from './useAccountRules';
import { useBankSteps } from './useBankSteps';
import { useCheckoutRules } from './useCheckoutRules';
import { useNavigationRules } from './useNavigationRules';
import { usePaymentSteps } from './usePaymentSteps';
import { WebView } from './WebView';

/** Stores which parts of the header are visible, and runs the matching rule for each message of the page. */
export function WebViewMessageProcessor(props: WithNavigationHandler) {
  const { params, webViewRef } = props;
  const [isHeaderHidden, setHeaderHidden] = useState(params.isHeaderHidden ?? false);
  const [isHeaderBackBtnEnabled, setBackBtnEnabled] = useState(true);
  const accountRules = useAccountRules(props);
  const checkoutRules = useCheckoutRules(props);
  const navigationRules = useNavigationRules(props);
  const isPayment = useAppSelector((state) => selectIsPaymentPage(state, params.directUrl));
  const paymentSteps = usePaymentSteps(params.directUrl);
  const bankSteps = useBankSteps(props.checkoutId);
  const isTrusted = useIsTrusted();
  const showHeader = () => setHeaderHidden(false);
  const hideHeader = () => setHeaderHidden(true);

  const rules: MessageRules = {
    ...accountRules,
    ...checkoutRules,
    ...navigationRules,
    [TYPE.showWebviewHeader]: { from: anyPage, act: showHeader },
    [TYPE.hideWebviewHeader]: { from: anyPage, act: hideHeader },
    [TYPE.showBackBtnOnHeader]: { from: anyPage, act: () => setBackBtnEnabled(true) },
    [TYPE.hideBackBtnOnHeader]: { from: anyPage, act: () => setBackBtnEnabled(false) },
  };

  /**
   * Whether a page may send analytics events. The retailer's pages and the payment service's pages are allowed to, unless a
   * foreign page may have loaded them in a frame.
   */
  function mayTrack(sender: string) {
    if (isPayment) return isTrusted(sender) || isSameOrigin(sender, params.directUrl);
    return beganAtRetailer(params.directUrl) && isTrusted(sender);
  }

  function closeTill() {
    if (isPayment) props.leave('back');
    else if (getFeatureToggle(BC_ENABLE_STANDALONE_BASKET)) props.leave('main');
    else props.onClose();
  }

  function handle(message: PageMessage) {
    if (isPostMessageFromPaymentService(message.type)) {
      if (isPayment && mayTrack(message.sender)) paymentSteps.onMessage(message);
      if (isPaymentForm(message.type)) bankSteps.onNothingSent();
      handlePaymentServicePostMessage(message, {
        closeWebView: closeTill,
        showHeader,
        hideHeader,
        mayTrack: mayTrack(message.sender),
        sendAppInfo: () => webViewRef.current?.postToWindow(`TovakMobileApp-${device.appVersion}`),
      });
    } else if (params.type !== WebViewType.checkout || isAdmittedFromCheckout(message.type))
      return actOn(rules, message);
  }

  function onNavigationStateChange(state: WebViewNavigation) {
    const isPasswordForm = params.type === WebViewType.forgotPassword && params.emailForForgotPasswordFlow;
    if (!isPasswordForm && isPaymentView(state.url)) hideHeader();
    if (isPayment) paymentSteps.onNavigation(state.url);
    bankSteps.onNavigation(state.url);
    props.onNavigationStateChange(state);
  }

  return (
    <WebView
      {...props}
      isHeaderHidden={isHeaderHidden}
      isHeaderBackBtnEnabled={isHeaderBackBtnEnabled}
      onNavigationStateChange={onNavigationStateChange}
      onMessage={(event) => receive(event, handle)}
    />
  );
}
