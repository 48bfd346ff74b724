import { BASKET_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import type { RootState } from '@/core/storeHooks';
import { generateUrlWithParamsFromObject } from '@/core/urls';
import { selectAccountCustomerId } from '@/features/account/selectors';
import {
  selectMultiStoreLocation,
  selectMultiStoreSelectedStoreSameDay,
  selectMultiStoreStoreCodesAsString,
  selectMultiStoreSubdistrict,
  selectMultiStoreZipcode,
} from '@/features/location/selectors';
import { currentLanguage } from '@/localisation/translator';
import { device } from '@/platform/device';
import { selectAccessTradeClickId, selectClickId } from '../selectors';

/**
 * Returns the URL of the basket's web page. It contains no access token, because the page identifies the customer by a cookie.
 */
export function getBasketUrl(state: RootState, isDirectCheckout = false) {
  const { clickId, clickIdSource } = selectClickId(state);
  return generateUrlWithParamsFromObject(currentEnvConfig[BASKET_URL], {
    subdistrict: selectMultiStoreSubdistrict(state) ?? '',
    zipcode: (selectMultiStoreLocation(state)?.zipcode || selectMultiStoreZipcode(state)) ?? '',
    locale: currentLanguage(),
    showStorePickup: true,
    isDirectCheckout,
    currentStoreCodes: selectMultiStoreStoreCodesAsString(state),
    accessTradeClickId: selectAccessTradeClickId(state) || undefined,
    pricezaClickId: (clickIdSource === 'PRICEZA' && clickId) || undefined,
    source: 'app',
    appVersion: device.appVersion,
    deviceOS: device.os,
    appMode: state.app.appMode,
    isSameDayDelivery: selectMultiStoreSelectedStoreSameDay(state),
    customerId: selectAccountCustomerId(state) ?? '',
    view: 'mobile',
  });
}
