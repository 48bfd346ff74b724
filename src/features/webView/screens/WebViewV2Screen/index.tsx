import { useRef } from 'react';
import { ConsentFlow } from '@/features/privacy/types';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import type { WebViewHandle } from '@/platform/webView/types';
import { PageLoader } from '../../components/Page';
import { ScreenFrame } from '../../components/ScreenFrame';
import { useLeave } from '../../hooks/useLeave';
import { useLocationStatus } from '../../hooks/useLocationStatus';
import { readParams } from '../../routeParams';
import { useFundovaPromotion } from './useFundovaPromotion';
import { WebViewMessageProcessorV2 } from './WebViewMessageProcessorV2';

/** Shows account pages: sign-in, registration, profile, member id and the pay-later promotion. */
export function WebViewV2Screen({ navigation, route }: ScreenProps<typeof Routes.WebViewV2>) {
  const params = readParams(route.params);
  const webViewRef = useRef<WebViewHandle>(null);

  const leave = useLeave(navigation, route.key, (go) => go('back'));
  /** Returns to the screen below, for example to the product that a visitor wanted to add. */
  const onCloseV2 = () => leave('back');
  const promotion = useFundovaPromotion(leave, onCloseV2);
  const isPromotion =
    params.prevRoute === Routes.AppDeepLink && params.prevRouteParams?.flow === ConsentFlow.FUNDOVA;
  useLocationStatus(webViewRef);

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
