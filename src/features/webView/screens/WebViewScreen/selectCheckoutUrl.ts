import { isRetailerOrigin } from '@/configuration/environment';
import type { RootState } from '@/core/storeHooks';
import { generateUrlWithParamsFromObject } from '@/core/urls';
import { selectDefaultAddress } from '@/features/account/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import { selectAccessTradeClickId, selectClickId } from '@/features/basket/selectors';
import { device } from '@/platform/device';
import { CLICK_ID_SOURCE } from '@/tracking/events';
import { isWebAddress } from '../../addresses';
import type { WebViewParams } from '../../types';

/** The ids of the clicks with which affiliate sites sent the customer to the app. */
function selectClicks(state: RootState) {
  const { clickId, clickIdSource } = selectClickId(state);
  return {
    accessTradeClickId: selectAccessTradeClickId(state),
    pricezaClickId: clickIdSource === CLICK_ID_SOURCE.PRICEZA && clickId,
  };
}

/** Returns the URL of the checkout page. The URL contains no token, because the page reads the id token from its cookie. */
export function selectCheckoutUrl(state: RootState, selectedAddress?: WebViewParams['selectedAddress']) {
  const { webUrl } = state.checkout;
  if (!webUrl || !isWebAddress(webUrl)) return '';
  const { zipCode, subdistrict } = state.multiStore;
  const address = selectedAddress ?? selectDefaultAddress(state);

  const query = {
    zipcode: zipCode,
    subdistrict,
    source: 'app',
    appVersion: device.appVersion,
    deviceOS: device.os,
    ...selectClicks(state),
    preselectedAddressId: Number(address?.zip) === zipCode && address?.id,
    sessionId: isRetailerOrigin(webUrl) && selectSessionId(state),
  };
  return generateUrlWithParamsFromObject(
    webUrl,
    Object.fromEntries(Object.entries(query).filter(([, value]) => value)),
  );
}
