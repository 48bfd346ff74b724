import { useDispatch } from 'react-redux';
import { BC_ENABLE_STANDALONE_BASKET } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { getAddressesAction } from '@/features/account/actions';
import { getCustomerLoyaltyPointsCountAction } from '@/features/loyalty/actions';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { linking } from '@/platform/linking';
import type { WebViewMessage } from '@/platform/webView/types';
import { containsAny, isCheckoutView, isForAnotherApp, isPaymentView, isWebAddress } from '../../addresses';
import { PageHeader } from '../../components/PageHeader';
import { ScreenPage } from '../../components/ScreenPage';
import { ShopifyUrlPath, TrueMoneyUrlPath, WebViewType } from '../../constants';
import { getUrlPath } from '../../helpers';
import { resetToMain } from '../../hooks/useExit';
import { rewriteCancelBtnFunction, showForgotPasswordFormInjectdFunction } from '../../scripts';
import { selectCheckoutUrl } from './selectCheckoutUrl';
import type { WithNavigationHandler } from './types';

const LEFT_WITHOUT_LOADER = [
  ShopifyUrlPath.outOfStock,
  ShopifyUrlPath.cart,
  ShopifyUrlPath.termsAndConditions,
  TrueMoneyUrlPath.tmw,
];

function shouldLoad(url: string) {
  if (!isForAnotherApp(url)) return !url || url.startsWith('about:') || isWebAddress(url);
  linking.openURL(url);
  return false;
}

type Props = WithNavigationHandler & {
  isHeaderHidden: boolean;
  isHeaderBackBtnEnabled: boolean;
  onMessage: (event: WebViewMessage) => void;
};

export function WebView({
  params,
  exit,
  webViewRef,
  previousNavStateRef,
  onClose,
  onCloseV2,
  ...page
}: Props) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const checkoutUrl = useAppSelector((state) => selectCheckoutUrl(state, params.selectedAddress));
  const url = getUrlPath(params.type, checkoutUrl, params.directUrl, language === LOCALE.TH);
  const isCheckout = params.type === WebViewType.checkout;
  const isHeaderHidden = params.isHeaderHidden ?? page.isHeaderHidden;
  const hasBack = isCheckout || (params.isHeaderBackBtnEnabled ?? page.isHeaderBackBtnEnabled);

  function onBackPress() {
    dispatch(getCustomerLoyaltyPointsCountAction());
    if ((isPaymentView(url) || isCheckoutView(url)) && getFeatureToggle(BC_ENABLE_STANDALONE_BASKET)) {
      exit.setClosing();
      return resetToMain();
    }
    dispatch(getAddressesAction({ refresh: true }));
    onClose(false);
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
