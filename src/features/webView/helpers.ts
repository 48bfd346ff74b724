import { WEB_APP_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { ownValue } from '@/core/ownValue';
import { storeFacade } from '@/core/storeFacade';
import { currentLanguage } from '@/localisation/translator';
import { geolocation } from '@/platform/geolocation';
import { trackEventAction } from '@/tracking/actions';
import { APPS_FLYER_EVENTS } from '@/tracking/events';
import type { EventProperties } from '@/tracking/types';
import { type RequestPermissionResult, WEBVIEW_MESSAGE_TYPE, WebViewType } from './constants';

export function getUrlPath(
  type: WebViewType | undefined,
  checkoutUrl: string,
  directUrl = '',
  useThai = false,
) {
  if (type === WebViewType.checkout) return useThai ? checkoutUrl.replace('/en/', '/th/') : checkoutUrl;
  return type === WebViewType.directUrl ? directUrl : '';
}

export const getCmsContentFromStrapi = (handle: string) =>
  `${currentEnvConfig[WEB_APP_URL]}/${currentLanguage()}/static/${handle}?view=mobile`;

export const checkLocationPermission = (): Promise<RequestPermissionResult> => geolocation.checkPermission();
export const requestLocationPermission = (): Promise<RequestPermissionResult> =>
  geolocation.requestPermission();

const ATTRIBUTION_EVENTS = {
  [WEBVIEW_MESSAGE_TYPE.login]: APPS_FLYER_EVENTS.LOGIN_SUCCESS_APPS_FLYER,
  [WEBVIEW_MESSAGE_TYPE.register]: APPS_FLYER_EVENTS.REGISTER_SUCCESS_APPS_FLYER,
};

export function trackAppsFlyerEvents(type: string, dict: EventProperties) {
  const name = ownValue(ATTRIBUTION_EVENTS, type);
  if (name) storeFacade.dispatch(trackEventAction({ name, dict }));
}
