import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setPrevRouteV2Action } from '@/features/app/actions';
import { selectAppPreviousRouteV2 } from '@/features/app/selectors';
import { ConsentFlow } from '@/features/privacy/types';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import type { WebViewHandle } from '@/platform/webView/types';
import { PageLoader } from '../../components/Page';
import { ScreenFrame } from '../../components/ScreenFrame';
import { useExit, useRemovalGuard } from '../../hooks/useExit';
import { useLocationStatus } from '../../hooks/useLocationStatus';
import { readParams } from '../../routeParams';
import { useFundovaPromotion } from './useFundovaPromotion';
import { WebViewMessageProcessorV2 } from './WebViewMessageProcessorV2';

/** The account pages: sign-in, registration, profile, member id and the pay-later promotion. */
export function WebViewV2Screen({ navigation, route }: ScreenProps<typeof Routes.WebViewV2>) {
  const dispatch = useDispatch();
  const params = readParams(route.params);
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const previousRouteV2 = useAppSelector(selectAppPreviousRouteV2);
  const webViewRef = useRef<WebViewHandle>(null);
  const exit = useExit(navigation, route.key);

  /** What lay below, such as the product that a visitor wanted to add, is there again. */
  function onCloseV2() {
    exit.pop();
    if (previousRouteV2 === Routes.ProductDetails) dispatch(setPrevRouteV2Action(undefined));
  }

  const promotion = useFundovaPromotion(exit, onCloseV2);
  const isPromotion =
    params.prevRoute === Routes.AppDeepLink && params.prevRouteParams?.flow === ConsentFlow.FUNDOVA;

  useRemovalGuard(navigation, exit, onCloseV2);
  useLocationStatus(webViewRef);
  useEffect(() => {
    if (isSignedIn) exit.setClosing();
  }, [isSignedIn, exit]);

  if (!params.type) return <PageLoader />;
  return (
    <ScreenFrame>
      <WebViewMessageProcessorV2
        params={params}
        webViewRef={webViewRef}
        onCloseV2={onCloseV2}
        promotion={isPromotion ? promotion : undefined}
      />
    </ScreenFrame>
  );
}
