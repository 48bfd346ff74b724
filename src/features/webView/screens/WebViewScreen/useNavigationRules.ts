import { OVILO_HOME_WEBVIEW_URL } from '@/configuration/configKeys';
import { useAppSelector } from '@/core/storeHooks';
import { onPressCreateTMID } from '@/features/account/launchers';
import { selectSessionId } from '@/features/auth/selectors';
import { openMap } from '@/features/orders/openMap';
import { openProduct } from '@/features/product/openProduct';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { linking } from '@/platform/linking';
import { isOnSite, isWebAddress } from '../../addresses';
import { WEBVIEW_MESSAGE_TYPE as TYPE, WEBVIEW_NAVIGATION_ROUTES } from '../../constants';
import { useIsTrusted } from '../../hooks/useIsTrusted';
import { HOME } from '../../hooks/useLeave';
import { anyPage, type MessageRules, type PageMessage, textOf } from '../../messages';
import { playVideoRule } from '../../video/videoPages';
import type { ChainProps } from './types';

function openOutside({ data }: PageMessage) {
  const url = textOf(data.urlPath);
  if (isWebAddress(url)) linking.openURL(url);
}

function showPlace({ data }: PageMessage) {
  const [longitude, latitude] = [Number.parseFloat(textOf(data.long)), Number.parseFloat(textOf(data.lat))];
  if (Number.isFinite(longitude + latitude)) openMap(longitude, latitude);
}

function showProduct({ data }: PageMessage) {
  const id = textOf(data.productId);
  if (id) openProduct({ id });
}

export function useNavigationRules({
  leave,
  webViewRef,
  previousNavStateRef,
  onClose,
  onCloseV2,
  openURL,
}: ChainProps): MessageRules {
  const sessionId = useAppSelector(selectSessionId);
  const isTrusted = useIsTrusted();

  function goToRoute({ data: { route } }: PageMessage) {
    if (route === WEBVIEW_NAVIGATION_ROUTES.MAIN) leave(HOME);
    else if (route === WEBVIEW_NAVIGATION_ROUTES.ORDERS) leave({ name: Routes.Orders });
    else if (route === WEBVIEW_NAVIGATION_ROUTES.GENERATE_TMID) onPressCreateTMID({ navigate, sessionId });
  }

  function openPage({ data }: PageMessage) {
    const url = textOf(data.url);
    if (isWebAddress(url)) openURL(url);
  }

  // Goes back to the previous page. Does nothing if there is no previous page, because the loader would never disappear.
  function stepBack() {
    if (!previousNavStateRef.current?.canGoBack) return;
    webViewRef.current?.showLoading();
    webViewRef.current?.goBack();
  }

  function openBasket() {
    leave('back');
    navigate(Routes.Basket);
  }

  const close = { from: anyPage, onlyOnSuccess: true, act: () => onCloseV2() };
  return {
    [TYPE.forgotPassword]: close,
    [TYPE.resetPassword]: close,
    [TYPE.onClose]: close,
    [TYPE.closeWebView]: { from: anyPage, act: () => onClose() },
    [TYPE.notFoundPage]: { from: anyPage, act: stepBack },
    [TYPE.onCloseHome]: { from: isTrusted, onlyOnSuccess: true, act: () => leave('main') },
    [TYPE.navigate]: { from: isTrusted, act: goToRoute },
    [TYPE.openBasket]: { from: isTrusted, act: openBasket },
    [TYPE.openMap]: { from: isTrusted, act: showPlace },
    [TYPE.openURL]: { from: isTrusted, onlyOnSuccess: true, act: openPage },
    [TYPE.showProductDetails]: { from: isTrusted, act: showProduct },
    [TYPE.VIDEO_PLAYER]: playVideoRule(sessionId, isTrusted),
    [TYPE.navigationForOvilo]: {
      from: (sender) => isTrusted(sender) || isOnSite(sender, OVILO_HOME_WEBVIEW_URL),
      onlyOnSuccess: true,
      act: openOutside,
    },
  };
}
