import { ENABLE_3P_OWNFLEET } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import type { RootState } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import {
  selectMultiStoreLocationSubdistrict,
  selectMultiStoreStoreCodes,
  selectMultiStoreStores,
  selectMultiStoreZipcode,
} from '@/features/location/selectors';
import { selectAccessTradeClickId } from './selectors';

/**
 * Returns the customer and store data for requests to the basket service. Use it only in sagas: each call returns a new object,
 * which would make a component render again.
 */
export function shopperOf(state: RootState) {
  const storeCodes = selectMultiStoreStoreCodes(state);
  return {
    accessToken: selectAccountAccessToken(state) ?? '',
    storeCode: storeCodes[0] ?? '',
    storeCodes: getFeatureToggle(ENABLE_3P_OWNFLEET) ? storeCodes : [],
    stores: selectMultiStoreStores(state),
    zipCode: String(selectMultiStoreZipcode(state) ?? ''),
    subDistrict: selectMultiStoreLocationSubdistrict(state) ?? '',
    isExpress: selectIsExpressMode(state),
    accessTradeClickId: selectAccessTradeClickId(state) || undefined,
  };
}

export type Shopper = ReturnType<typeof shopperOf>;
