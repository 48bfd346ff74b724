import { geolocation } from '@/platform/geolocation';
import { AppStateStatuses, type RequestPermissionResult, SHOPIFY_MESSAGE_TYPE } from '../constants';
import { checkLocationPermission } from '../helpers';
import { postMessageToWebView, type WebViewRef } from '../messages';
import { useAppStateChange } from './useAppStateChange';

const { active, background, inactive } = AppStateStatuses;

/** Tells the page the location permission when the user returns, perhaps from the settings. Gives the way to tell it at other times. */
export function useLocationStatus(webViewRef: WebViewRef) {
  async function onRequestLocation(status: RequestPermissionResult) {
    const isEnabled = await geolocation.isEnabled();
    postMessageToWebView(webViewRef, {
      type: SHOPIFY_MESSAGE_TYPE.checkLocationPermission,
      data: { status, isEnabled },
    });
  }

  useAppStateChange([background, inactive], [active], () =>
    checkLocationPermission().then(onRequestLocation),
  );
  return onRequestLocation;
}
