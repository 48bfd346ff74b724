import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { BASKET_URL, PRODUCTION_ENV } from '@/configuration/configKeys';
import { currentEnv } from '@/configuration/environment';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { showFailure } from '@/design/flashMessage/outcomeMessages';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setIdentityCookies } from '@/features/auth/identityCookies';
import { selectIdToken } from '@/features/auth/selectors';
import { getSearchZipCodeAction } from '@/features/location/actions';
import { selectMultiStoreZipcode, selectStoreAreaZipcodeList } from '@/features/location/selectors';
import { isOnSite } from '@/features/webView/addresses';
import { NO_CACHE, Page, PageLoader } from '@/features/webView/components/Page';
import { ScreenFrame } from '@/features/webView/components/ScreenFrame';
import { recordFaultyMessage } from '@/features/webView/messages';
import { injectedJavaScript } from '@/features/webView/scripts';
import { useHandleBottomBarVisibility } from '@/navigation/hooks/screenHooks';
import type { WebViewHandle, WebViewMessage } from '@/platform/webView/types';
import { getBasketUrl } from '../basketUtils/basketUrl';
import { bringBasketHere } from '../webPage/bringBasketHere';
import { handleBasketViewPostMessage } from '../webPage/handleBasketViewPostMessage';
import { TBasketEventMessage } from '../webPage/protocol';
import { usePreviewSync } from '../webPage/usePreviewSync';
import type { BasketScreenProps } from './types';

/**
 * Shows the basket as a page of the retailer's website. The app does not know what the customer changes on this page, so
 * `usePreviewSync` loads the basket again.
 */
export function BasketWebView({ navigation, route }: BasketScreenProps) {
  const { dispatch, getState } = useStore<RootState>();
  const { directCheckoutProduct, directCheckoutQuantity } = route.params ?? {};
  const webView = useRef<WebViewHandle>(null);
  const hasIdentity = useIdentity();
  const opening = useOpening(Boolean(directCheckoutProduct));
  const { isLoaded, loadListeners } = useLoadState(opening?.key);
  useHandleBottomBarVisibility({ hideBottomBar: isLoaded });
  const noteShownBasket = usePreviewSync(webView, isLoaded);
  useEffect(
    () => navigation.addListener('blur', () => navigation.setParams({ directCheckoutProduct: undefined })),
    [navigation],
  );

  function onMessage({ data, url }: WebViewMessage) {
    if (!isOnSite(url, BASKET_URL)) return;
    try {
      const message = JSON.parse(data);
      const arrival = { dispatch, state: getState(), directCheckoutProduct, directCheckoutQuantity };
      handleBasketViewPostMessage(message, arrival);
      if (message?.type === TBasketEventMessage.BASKET_REFRESHED) noteShownBasket(message.data);
    } catch (failure) {
      recordFaultyMessage(failure);
      showFailure();
    }
  }

  if (!hasIdentity || !opening) return <PageLoader />;
  return (
    <ScreenFrame>
      <Page
        {...NO_CACHE}
        {...loadListeners}
        key={opening.key}
        ref={webView}
        url={opening.url}
        testID="basket_web_page"
        incognito
        geolocationEnabled
        sharedCookiesEnabled
        thirdPartyCookiesEnabled
        scrollEnabled
        scalesPageToFit
        overScrollMode="content"
        injectedJavaScript={injectedJavaScript}
        webviewDebuggingEnabled={currentEnv !== PRODUCTION_ENV}
        onMessage={onMessage}
      />
    </ScreenFrame>
  );
}

/**
 * Sets the cookies that identify the customer. Returns whether the page can be loaded. If a cookie can't be set, the page is
 * loaded anyway, and shows the basket of a guest.
 */
function useIdentity() {
  const token = useAppSelector((state) => selectAccountAccessToken(state) && selectIdToken(state));
  const [areCookiesSet, setCookiesSet] = useState(false);
  useEffect(() => {
    if (token && !areCookiesSet) setIdentityCookies(token).then(() => setCookiesSet(true));
  }, [token, areCookiesSet]);
  return !token || areCookiesSet;
}

/** Loads the web page again each time the screen gets the focus, with the current location, stores and language. */
function useOpening(isDirectCheckout: boolean) {
  const { getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const [opening, setOpening] = useState<{ key: number; url: string }>();
  const lastKey = useRef(0);
  useEffect(() => {
    if (!isFocused) return;
    let isLeft = false;
    setOpening(undefined);
    void bringBasketHere().then(() => {
      if (isLeft) return;
      lastKey.current += 1;
      setOpening({ key: lastKey.current, url: getBasketUrl(getState(), isDirectCheckout) });
    });
    return () => {
      isLeft = true;
    };
  }, [getState, isFocused, isDirectCheckout]);
  return opening;
}

/**
 * `isLoaded` is true once the web page and the delivery areas are loaded. The areas are needed if the customer changes the
 * address on the page.
 */
function useLoadState(page: number | undefined) {
  const token = useAppSelector(selectAccountAccessToken);
  const zipCode = useAppSelector(selectMultiStoreZipcode);
  const hasAreas = useAppSelector((state) => selectStoreAreaZipcodeList(state).length > 0);
  const [last, setLast] = useState<{ page?: number; hasFailed?: boolean }>({});
  useLoadWhen(token && zipCode && !hasAreas, () => getSearchZipCodeAction(String(zipCode)), [zipCode]);

  const loadListeners = {
    onLoadStart: () => setLast({}),
    onError: () => setLast({ hasFailed: true }),
    onLoadEnd: () => setLast((current) => (current.hasFailed ? current : { page })),
  };
  return { isLoaded: page !== undefined && last.page === page && hasAreas, loadListeners };
}
