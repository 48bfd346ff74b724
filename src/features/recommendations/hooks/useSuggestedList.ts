import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect } from 'react';
import { SUGGESTED_LIST_PATH, WEB_APP_URL } from '@/configuration/configKeys';
import { SESSION_ID_COOKIE } from '@/configuration/constants/values';
import { currentEnvConfig } from '@/configuration/environment';
import { useAppSelector } from '@/core/storeHooks';
import { selectSessionId } from '@/features/auth/selectors';
import { selectMultiStoreSubdistrict, selectMultiStoreZipcode } from '@/features/location/selectors';
import { WebViewType } from '@/features/webView/constants';
import { currentLanguage } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { cookies } from '@/platform/cookies';

/**
 * Stores a value in a cookie for the web shop. Without a value, the cookie is removed, so that the next customer does not get
 * the previous customer's session.
 */
function useWebAppCookie(name: string, value: string | number | null | undefined, isKept: boolean) {
  useEffect(() => {
    const site = currentEnvConfig[WEB_APP_URL];
    if (!value) cookies.remove(site, name);
    else if (isKept)
      cookies.set(site, { name, value: encodeURIComponent(value), secure: /^https:/i.test(site) });
  }, [name, value, isKept]);
}

/**
 * Returns a function that opens the suggested list: a web page with products that a franchise shop should order. The page
 * identifies the customer by the cookies that this hook sets.
 */
export function useSuggestedList(navigation: AppNavigation) {
  // Sets the cookies only after the chosen tab has rendered, because setting cookies is slow in browsers.
  const isFocused = useDeferredValue(useIsFocused());
  useWebAppCookie('zipCode', useAppSelector(selectMultiStoreZipcode), isFocused);
  useWebAppCookie('subdistrict', useAppSelector(selectMultiStoreSubdistrict), isFocused);
  useWebAppCookie(SESSION_ID_COOKIE, useAppSelector(selectSessionId), isFocused);

  function openSuggestedListWebView() {
    const page = `${currentEnvConfig[WEB_APP_URL]}/${currentLanguage()}${currentEnvConfig[SUGGESTED_LIST_PATH]}`;
    navigation.navigate(Routes.SuggestedList, {
      type: WebViewType.directUrl,
      directUrl: `${page}?view=mobile&useAppPDP=true`,
      isHeaderHidden: true,
      showSearchBar: true,
      isIncognito: false,
    });
  }
  return { openSuggestedListWebView };
}
