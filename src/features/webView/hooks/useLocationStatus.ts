import { geolocation } from '@/platform/geolocation';
import { AppStateStatuses, type RequestPermissionResult, SHOPIFY_MESSAGE_TYPE } from '../constants';
import { checkLocationPermission } from '../helpers';
import { postMessageToWebView, type WebViewRef } from '../messages';
import { useAppStateChange } from './useAppStateChange';

const { active, background, inactive } = AppStateStatuses;

/**
 * Sends the location permission to the page when the app returns to the foreground, because the customer may have changed the
 * permission in the settings. Returns a function that sends a given permission at any time.
 */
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
