import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { getAddressesAction } from '@/features/account/actions';
import { selectIsPaymentPage } from '@/features/orders/selectors';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { linking } from '@/platform/linking';
import type { WebViewMessage } from '@/platform/webView/types';
import {
  containsAny,
  isAppLink,
  isBankLink,
  isForAnotherApp,
  isWebAddress,
  withoutIntent,
} from '../../addresses';
import { PageHeader } from '../../components/PageHeader';
import { ScreenPage } from '../../components/ScreenPage';
import { ShopifyUrlPath, TrueMoneyUrlPath, WebViewType } from '../../constants';
import { getUrlPath } from '../../helpers';
import { useIsTrusted } from '../../hooks/useIsTrusted';
import { rewriteCancelBtnFunction, showForgotPasswordFormInjectdFunction } from '../../scripts';
import { selectCheckoutUrl } from './selectCheckoutUrl';
import type { WithNavigationHandler } from './types';
import { useBankSteps } from './useBankSteps';

const LEFT_WITHOUT_LOADER = [
  ShopifyUrlPath.outOfStock,
  ShopifyUrlPath.cart,
  ShopifyUrlPath.termsAndConditions,
  TrueMoneyUrlPath.tmw,
];

type Props = WithNavigationHandler & {
  isHeaderHidden: boolean;
  isHeaderBackBtnEnabled: boolean;
  onMessage: (event: WebViewMessage) => void;
};

export function WebView({
  params,
  webViewRef,
  previousNavStateRef,
  onHeaderBack,
  onCloseV2,
  ...page
}: Props) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const { getState } = useStore<RootState>();
  // Keeps the URL from the first render. A new URL would reload the page while the customer fills in a form, or show a purchase
  // that was started in a screen on top of this one.
  const [checkoutUrl] = useState(() => selectCheckoutUrl(getState(), params.selectedAddress));
  const url = getUrlPath(params.type, checkoutUrl, params.directUrl, language === LOCALE.TH);
  const isCheckout = params.type === WebViewType.checkout;
  const isPayment = useAppSelector((state) => selectIsPaymentPage(state, params.directUrl));
  const isTrusted = useIsTrusted();
  const bankSteps = useBankSteps(page.checkoutId);
  const isHeaderHidden = params.isHeaderHidden ?? page.isHeaderHidden;
  const hasBack = isCheckout || (params.isHeaderBackBtnEnabled ?? page.isHeaderBackBtnEnabled);

  function onBackPress() {
    dispatch(getAddressesAction({ refresh: true }));
    onHeaderBack(url);
  }

  /**
   * Whether the current page may open any other app. During a payment, all pages may: the bank's own page often has the button
   * that opens the bank's app.
   */
  const mayOpenApps = () => isCheckout || isPayment || isTrusted(previousNavStateRef.current?.url ?? url);

  async function openApp(link: string) {
    bankSteps.onAppLink(link);
    if (!(await linking.openURL(link)) && isBankLink(link))
      showText('warning', 'global.message.appNotOpened');
  }

  function shouldLoad(wanted: string) {
    const link = withoutIntent(wanted);
    if (isForAnotherApp(link) || (isAppLink(link) && mayOpenApps())) {
      void openApp(link);
      return false;
    }
    return !wanted || wanted.startsWith('about:') || isWebAddress(wanted);
  }

  function onLoadStart() {
    const left = previousNavStateRef.current?.url;
    if (left && !containsAny(left, LEFT_WITHOUT_LOADER)) webViewRef.current?.showLoading();
  }

  const header = (
    <PageHeader
      title={params.headerTitle}
      onBack={hasBack ? (params.onCloseHandler ?? onBackPress) : undefined}
      onClose={!isCheckout && params.isHeaderRightBtnEnabled ? onCloseV2 : undefined}
    />
  );

  return (
    <>
      {!isHeaderHidden && header}
      <ScreenPage
        ref={webViewRef}
        url={url}
        failureHeader={isHeaderHidden && !params.showSearchBar && header}
        incognito={params.isIncognito ?? true}
        // Enables the swipe gesture for going back, because a bank's page may have no back button.
        allowsBackForwardNavigationGestures={isCheckout || isPayment}
        injectedJavaScript={
          params.type === WebViewType.forgotPassword
            ? showForgotPasswordFormInjectdFunction(params.emailForForgotPasswordFlow) +
              rewriteCancelBtnFunction
            : undefined
        }
        shouldLoad={shouldLoad}
        onLoadStart={onLoadStart}
        onNavigationStateChange={page.onNavigationStateChange}
        onMessage={page.onMessage}
      />
    </>
  );
}
